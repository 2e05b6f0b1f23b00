import { Text, type TextProps } from './Text';

export const TextPCaption = (props: TextProps) => <Text variant="p-caption" {...props} />;
