import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The buttons that stay put below a scrolling page. With the keyboard open they stand on it. */
export const ButtonBar = ({ children }: { children: ReactNode }) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      className="flex-row gap-200 border-t border-border-secondary bg-surface-primary px-300 pt-250"
      style={{ paddingBottom: Math.max(bottom, 12) }}
    >
      {children}
    </View>
  );
};
