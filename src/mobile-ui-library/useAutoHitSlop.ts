import { useState } from 'react';
import type { Insets, LayoutChangeEvent } from 'react-native';
import { hitSlopFor } from './hitSlopFor';

/** Widens the touch area of a small element. Attach the handler to the element's `onLayout`. */
export const useAutoHitSlop = (): [Insets | undefined, (event: LayoutChangeEvent) => void] => {
  const [size, setSize] = useState({ x: 0, y: 0 });
  const measure = (event: LayoutChangeEvent) => {
    const { width: x, height: y } = event.nativeEvent.layout;
    if (x !== size.x || y !== size.y) setSize({ x, y });
  };
  return [hitSlopFor(size), measure];
};
