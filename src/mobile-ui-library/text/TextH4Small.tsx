import { drawText, type TextProps } from './Text';

export const TextH4Small = (props: TextProps) => drawText({ variant: 'h4-small', ...props });
