import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = {
  children: ReactNode;
  /** On a white screen there is no line above it. */
  isBare?: boolean;
};

/** The buttons that stay put below a scrolling page. With the keyboard open they stand on it. */
export const ButtonBar = ({ children, isBare = false }: Props) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      className={`flex-row gap-200 bg-surface-primary px-300 pt-250 ${isBare ? '' : 'border-t border-border-secondary'}`}
      style={{ paddingBottom: Math.max(bottom, 12) }}
    >
      {children}
    </View>
  );
};
