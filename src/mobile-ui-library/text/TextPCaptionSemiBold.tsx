import { Text, type TextProps } from './Text';

export const TextPCaptionSemiBold = (props: TextProps) => <Text variant="p-caption-semi-bold" {...props} />;
