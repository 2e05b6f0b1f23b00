import { Pressable, type PressableProps, type PressableStateCallbackType } from 'react-native';
import { useAutoHitSlop } from './useAutoHitSlop';

/** What a finger presses: dims while pressed, and is never smaller to the touch than 48 by 48. */
export const TouchableOpacity = ({ style, onLayout, ...props }: PressableProps) => {
  const touchArea = useAutoHitSlop(onLayout);
  return (
    <Pressable
      {...touchArea}
      {...props}
      style={(state: PressableStateCallbackType) => {
        if (typeof style === 'function') return style(state);
        return state.pressed ? [style, { opacity: 0.5 }] : style;
      }}
    />
  );
};
