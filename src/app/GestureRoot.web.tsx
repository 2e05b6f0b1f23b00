import type { ReactNode } from 'react';
import { View } from 'react-native';

/** Gestures need nothing around them here, and their kit brings a megabyte that the first screen does without. */
export const GestureRoot = ({ children }: { children: ReactNode }) => (
  <View className="flex-1">{children}</View>
);
