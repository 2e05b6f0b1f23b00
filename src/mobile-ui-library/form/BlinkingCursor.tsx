/*
 * Draws a thin bar that fades out and in again.
 */
import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

export const BlinkingCursor = () => {
  const opacity = useSharedValue(1);
  useEffect(() => {
    // -1 repeats without end, and true runs every other pass backwards, half a second each way.
    opacity.set(withRepeat(withTiming(0, { duration: 500 }), -1, true));
  }, [opacity]);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View className="h-[18px] w-[2px] bg-grey-700" style={style} />;
};
