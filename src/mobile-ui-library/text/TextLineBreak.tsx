import { Text, type TextProps } from './Text';

/** The "br" tag of rich texts. */
export const TextLineBreak = (props: TextProps) => <Text {...props}>{'\n'}</Text>;
