import type { ReactNode } from 'react';
import { Text, type TextProps } from './text/Text';
import { useAnnouncement } from './useAnnouncement';

type Props = Omit<TextProps, 'role' | 'children'> & {
  text?: string | null;
  /** The same text with its links and bold words. */
  children?: ReactNode;
  /** It is being tried again: the same text afterwards is news. */
  isOutdated?: boolean;
};

/** Says that something went wrong, also to those who don't see it come. */
export const AlertText = ({ text, children = text, isOutdated = false, ...props }: Props) => {
  useAnnouncement(isOutdated ? undefined : text);
  return (
    // biome-ignore lint/plugin: the one text that phones read out as well
    <Text variant="p-standard" {...props} role="alert">
      {children}
    </Text>
  );
};
