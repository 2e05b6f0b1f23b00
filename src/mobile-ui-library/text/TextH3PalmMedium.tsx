import { drawText, type TextProps } from './Text';

export const TextH3PalmMedium = (props: TextProps) => drawText({ variant: 'h3-palm-medium', ...props });
