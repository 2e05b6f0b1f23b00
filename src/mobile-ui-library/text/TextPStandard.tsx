import { drawText, type TextProps } from './Text';

export const TextPStandard = (props: TextProps) => drawText({ variant: 'p-standard', ...props });
