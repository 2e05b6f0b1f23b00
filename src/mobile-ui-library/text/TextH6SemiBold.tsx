import { Text, type TextProps } from './Text';

export const TextH6SemiBold = (props: TextProps) => <Text variant="h6-semi-bold" {...props} />;
