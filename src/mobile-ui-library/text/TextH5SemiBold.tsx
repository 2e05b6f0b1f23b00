import { Text, type TextProps } from './Text';

export const TextH5SemiBold = (props: TextProps) => <Text variant="h5-semi-bold" {...props} />;
