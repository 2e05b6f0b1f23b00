import { Text, type TextProps } from './Text';

export const TextH2PalmBig = (props: TextProps) => <Text variant="h2-palm-big" {...props} />;
