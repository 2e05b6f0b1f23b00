import { Text, type TextProps } from './Text';

export const TextH3PalmMedium = (props: TextProps) => <Text variant="h3-palm-medium" {...props} />;
