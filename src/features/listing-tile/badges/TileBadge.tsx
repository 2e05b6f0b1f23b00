import type { ReactNode } from 'react';
import { View } from 'react-native';

/** A mark in the upper left corner of a card's picture. */
export const TileBadge = ({ className, children }: { className: string; children: ReactNode }) => (
  <View
    // A press on it is meant for the picture beneath.
    pointerEvents="none"
    className={`absolute top-200 left-200 z-10 flex-row items-center gap-100 rounded-[4px] px-200 py-100 ${className}`}
  >
    {children}
  </View>
);
