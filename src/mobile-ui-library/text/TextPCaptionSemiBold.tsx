import { drawText, type TextProps } from './Text';

export const TextPCaptionSemiBold = (props: TextProps) =>
  drawText({ variant: 'p-caption-semi-bold', ...props });
