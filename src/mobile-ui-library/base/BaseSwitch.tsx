import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Pressable } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { BaseIcon } from '../icon/BaseIcon';
import { TextPStandard } from '../text/TextPStandard';
import { colors } from '../theme/theme';
import { useAutoHitSlop } from '../useAutoHitSlop';
import { useSwitchColors } from './useSwitchColors';

type Props = {
  value: boolean;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  hasError?: boolean;
  testId?: string;
  accessibilityLabel?: string;
};

/** The track's inner width less the thumb. */
const THUMB_WAY = 22;

export const BaseSwitch = ({
  value,
  onValueChange,
  disabled = false,
  label,
  labelStyle,
  style,
  hasError = false,
  testId,
  accessibilityLabel = label,
}: Props) => {
  const touchArea = useAutoHitSlop();
  const { trackAnimatedStyle, thumbAnimatedStyle } = useSwitchColors({
    checked: value,
    disabled,
    hasError,
    translateXValue: THUMB_WAY,
  });
  const tick = hasError ? colors['red-100'] : disabled ? colors['grey-100'] : colors['green-500'];

  return (
    <Pressable
      role="switch"
      aria-checked={value}
      aria-label={accessibilityLabel}
      testID={testId}
      disabled={disabled}
      {...touchArea}
      className="w-full flex-row items-center justify-between gap-100"
      style={style}
      onPress={() => onValueChange(!value)}
    >
      {label !== undefined && (
        <TextPStandard
          className={disabled ? 'shrink text-grey-300' : 'shrink text-grey-500'}
          style={labelStyle}
        >
          {label}
        </TextPStandard>
      )}
      <Animated.View
        className="h-[32px] w-[56px] justify-center rounded-[16px] border-2 px-[3px] py-50"
        style={trackAnimatedStyle}
      >
        <Animated.View
          className="size-[24px] items-center justify-center overflow-hidden rounded-[12px]"
          style={thumbAnimatedStyle}
        >
          {value && (
            <Animated.View entering={FadeIn}>
              <BaseIcon name="Checkmark" style={{ fontSize: 14, color: tick }} />
            </Animated.View>
          )}
        </Animated.View>
      </Animated.View>
    </Pressable>
  );
};
