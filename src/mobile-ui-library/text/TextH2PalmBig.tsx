import { drawText, type TextProps } from './Text';

export const TextH2PalmBig = (props: TextProps) => drawText({ variant: 'h2-palm-big', ...props });
