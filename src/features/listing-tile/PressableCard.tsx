import { useState } from 'react';
import {
  Animated,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { reducedMotion } from '@/platform/reducedMotion';

type Props = Omit<PressableProps, 'style' | 'onPressIn' | 'onPressOut'> & { style?: StyleProp<ViewStyle> };

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** A card that sinks a little under the finger. A touch that only begins to scroll leaves it at rest. */
export const PressableCard = ({ style, ...props }: Props) => {
  const [scale] = useState(() => new Animated.Value(1));
  const moveTo = (toValue: number, delay = 0) => {
    if (reducedMotion.current()) return;
    const useNativeDriver = Platform.OS !== 'web';
    Animated.timing(scale, { toValue, delay, duration: 200, useNativeDriver }).start();
  };
  return (
    <AnimatedPressable
      {...props}
      onPressIn={() => moveTo(0.97, 100)}
      onPressOut={() => moveTo(1)}
      style={[style, { transform: [{ scale }] }]}
    />
  );
};
