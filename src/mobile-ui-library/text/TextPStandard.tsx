import { Text, type TextProps } from './Text';

export const TextPStandard = (props: TextProps) => <Text variant="p-standard" {...props} />;
