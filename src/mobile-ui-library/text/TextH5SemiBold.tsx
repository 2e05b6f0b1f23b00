import { drawText, type TextProps } from './Text';

export const TextH5SemiBold = (props: TextProps) => drawText({ variant: 'h5-semi-bold', ...props });
