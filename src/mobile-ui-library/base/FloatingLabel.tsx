import { useEffect, useRef, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { reducedMotion } from '@/platform/reducedMotion';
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
  const top = isRaised ? raisedTop : RESTING_TOP;
  const [translateY] = useState(() => new Animated.Value(top));
  const drawnAt = useRef(top);
  useEffect(() => {
    // A form shows many labels at once: none of them begins by moving.
    if (drawnAt.current === top) return;
    drawnAt.current = top;
    const duration = reducedMotion.current() ? 0 : 200;
    Animated.timing(translateY, { toValue: top, duration, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [top, translateY]);

  return (
    // The control says its own name.
    <Animated.View
      aria-hidden
      pointerEvents="none"
      style={{ position: 'absolute', top: 0, left, right: 4, transform: [{ translateY }] }}
    >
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
