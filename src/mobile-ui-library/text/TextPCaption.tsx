import { drawText, type TextProps } from './Text';

export const TextPCaption = (props: TextProps) => drawText({ variant: 'p-caption', ...props });
