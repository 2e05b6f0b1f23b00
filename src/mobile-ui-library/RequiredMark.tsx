import { Text, type TextProps } from './text/Text';

/** The star after the name of what must be filled in. Stands inside that text. */
export const RequiredMark = (props: TextProps) => (
  <Text className="text-error-dark" {...props}>
    {' *'}
  </Text>
);
