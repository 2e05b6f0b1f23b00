import { useEffect } from 'react';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { RequiredMark } from '../RequiredMark';
import { Text } from '../text/Text';

type Props = {
  text: string;
  isRaised: boolean;
  isRequired?: boolean;
  hasError?: boolean;
  numberOfLines?: number;
  left?: number;
  raisedTop?: number;
};

const RESTING_TOP = 12;

/** A placeholder that makes room for the value by moving to the top of its control. */
export const FloatingLabel = ({
  text,
  isRaised,
  isRequired,
  hasError,
  numberOfLines = 1,
  left = 16,
  raisedTop = 2,
}: Props) => {
  const position = useSharedValue(isRaised ? 1 : 0);
  useEffect(() => {
    position.set(withTiming(isRaised ? 1 : 0, { duration: 200 }));
  }, [isRaised, position]);
  const top = useAnimatedStyle(() => ({
    top: interpolate(position.get(), [0, 1], [RESTING_TOP, raisedTop]),
  }));

  return (
    // The control says its own name.
    <Animated.View aria-hidden pointerEvents="none" className="absolute right-[4px]" style={[{ left }, top]}>
      <Text
        variant={isRaised ? 'p-caption' : 'p-standard'}
        numberOfLines={numberOfLines}
        className={hasError ? 'text-red-500' : 'text-grey-500'}
      >
        {text}
        {isRequired && <RequiredMark />}
      </Text>
    </Animated.View>
  );
};
