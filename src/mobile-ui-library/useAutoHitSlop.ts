import { useState } from 'react';
import type { PressableProps } from 'react-native';
import { hitSlopFor } from './hitSlopFor';

type TouchArea = Pick<PressableProps, 'hitSlop' | 'onLayout'>;

/** Widens the touch area of a small element, once it is measured. `onLayout` is the element's own handler. */
export const useAutoHitSlop = (onLayout?: PressableProps['onLayout']): TouchArea => {
  const [size, setSize] = useState({ x: 0, y: 0 });
  return {
    hitSlop: hitSlopFor(size),
    onLayout: (event) => {
      onLayout?.(event);
      const { width: x, height: y } = event.nativeEvent.layout;
      if (x !== size.x || y !== size.y) setSize({ x, y });
    },
  };
};
