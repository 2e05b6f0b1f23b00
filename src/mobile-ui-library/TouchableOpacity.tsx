import { useRef } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type PressableStateCallbackType,
} from 'react-native';
import { beginPress } from '@/services/graphql/attempts';
import { useAutoHitSlop } from './useAutoHitSlop';

type Props = PressableProps & {
  /** Whether a toggle is on. */
  'aria-pressed'?: boolean;
};

/** What a finger presses: dims while pressed, and is never smaller to the touch than 48 by 48. */
export const TouchableOpacity = ({ style, onLayout, onPress, ...props }: Props) => {
  const touchArea = useAutoHitSlop(onLayout);
  const control = useRef(null);
  const press = (event: GestureResponderEvent) => {
    beginPress(control);
    onPress?.(event);
  };
  const { 'aria-pressed': isOn, accessibilityState } = props;
  return (
    <Pressable
      {...touchArea}
      {...props}
      // Only browsers know of pressed buttons.
      accessibilityState={isOn === undefined ? accessibilityState : { ...accessibilityState, checked: isOn }}
      onPress={onPress && press}
      style={(state: PressableStateCallbackType) => {
        if (typeof style === 'function') return style(state);
        return state.pressed ? [style, { opacity: 0.5 }] : style;
      }}
    />
  );
};
