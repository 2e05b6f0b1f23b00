import { drawText, type TextProps } from './Text';

export const TextH1PalmExtra = (props: TextProps) => drawText({ variant: 'h1-palm-extra', ...props });
