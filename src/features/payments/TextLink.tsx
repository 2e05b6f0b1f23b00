import type { ReactNode } from 'react';
import { Text } from '@/mobile-ui-library/text/Text';

type Props = { children?: ReactNode; onPress: () => void; className?: string };

/** A link within a text: as large and heavy as its neighbours. Nothing without words. */
export const TextLink = ({ children, onPress, className = 'text-blue-500' }: Props) =>
  children ? (
    <Text role="link" className={className} onPress={onPress}>
      {children}
    </Text>
  ) : null;
