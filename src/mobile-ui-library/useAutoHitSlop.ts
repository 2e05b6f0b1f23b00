import { useState } from 'react';
import type { Insets, PressableProps } from 'react-native';
import { hitSlopFor } from './hitSlopFor';

type TouchArea = Pick<PressableProps, 'hitSlop' | 'onLayout'>;

const isSame = (a?: Insets, b?: Insets) => a?.top === b?.top && a?.left === b?.left;

/** Widens the touch area of a small element, once it is measured. `onLayout` is the element's own handler. */
export const useAutoHitSlop = (onLayout?: PressableProps['onLayout']): TouchArea => {
  const [hitSlop, setHitSlop] = useState<Insets>();
  return {
    hitSlop,
    onLayout: (event) => {
      onLayout?.(event);
      const { width: x, height: y } = event.nativeEvent.layout;
      const missing = hitSlopFor({ x, y });
      // Most are large enough, and needn't be drawn again.
      if (!isSame(missing, hitSlop)) setHitSlop(missing);
    },
  };
};
