import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const LONG_PRESS = 500;

type Props = {
  /** How far the finger has moved since it took the tile. */
  finger: SharedValue<{ x: number; y: number }>;
  onStart: () => void;
  /** Gets the point at which the tile was let go, as seen from its own corner. */
  onEnd: (x: number, y: number) => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
};

export const DraggableTile = ({ finger, onStart, onEnd, style, children }: Props) => {
  const drag = Gesture.Pan()
    .activateAfterLongPress(LONG_PRESS)
    .onStart(() => {
      finger.set({ x: 0, y: 0 });
      scheduleOnRN(onStart);
    })
    .onUpdate(({ translationX, translationY }) => finger.set({ x: translationX, y: translationY }))
    .onFinalize(({ x, y }, isDone) => {
      scheduleOnRN(onEnd, isDone ? x : Number.NaN, isDone ? y : Number.NaN);
    });
  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <Animated.View className="absolute" style={style}>
        {children}
      </Animated.View>
    </GestureDetector>
  );
};
