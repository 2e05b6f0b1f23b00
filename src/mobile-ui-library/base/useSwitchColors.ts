import { useEffect } from 'react';
import { interpolateColor, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { getThumbColors, getTrackBackgroundColors, getTrackBorderColors } from './switchColors';

type Options = { checked: boolean; disabled: boolean; hasError: boolean; translateXValue: number };

/** The switch's colours and its thumb's place on the way from off to on. */
export const useSwitchColors = ({ checked, disabled, hasError, translateXValue }: Options) => {
  const progress = useSharedValue(checked ? 1 : 0);
  useEffect(() => {
    progress.set(withTiming(checked ? 1 : 0, { duration: 200 }));
  }, [checked, progress]);

  const background = getTrackBackgroundColors({ disabled, hasError });
  const border = getTrackBorderColors({ disabled, hasError });
  const thumb = getThumbColors({ disabled, hasError });

  const trackAnimatedStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [background.off, background.on]),
    borderColor: interpolateColor(progress.get(), [0, 1], [border.off, border.on]),
  }));
  const thumbAnimatedStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [thumb.off, thumb.on]),
    transform: [{ translateX: progress.get() * translateXValue }],
  }));
  return { trackAnimatedStyle, thumbAnimatedStyle };
};
