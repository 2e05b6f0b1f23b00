import { drawText, type TextProps } from './Text';

export const TextH6SemiBold = (props: TextProps) => drawText({ variant: 'h6-semi-bold', ...props });
