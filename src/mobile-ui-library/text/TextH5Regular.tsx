import { Text, type TextProps } from './Text';

export const TextH5Regular = (props: TextProps) => <Text variant="h5-regular" {...props} />;
