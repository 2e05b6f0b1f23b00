import { Text, type TextProps } from './Text';

export const TextH4Small = (props: TextProps) => <Text variant="h4-small" {...props} />;
