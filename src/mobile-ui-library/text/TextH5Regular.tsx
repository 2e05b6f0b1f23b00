import { drawText, type TextProps } from './Text';

export const TextH5Regular = (props: TextProps) => drawText({ variant: 'h5-regular', ...props });
