import { Text, type TextProps } from './Text';

export const TextH1PalmExtra = (props: TextProps) => <Text variant="h1-palm-extra" {...props} />;
