import { useState } from 'react';
import { type GestureResponderEvent, View } from 'react-native';

type Props = {
  maximumValue: number;
  value: number;
  /** When the thumb is let go. */
  onSlidingComplete: (value: number) => void;
  label: string;
};

const STEPS = 20;

/** A bar that is dragged or tapped to move to another place of the film. */
export const SeekBar = ({ maximumValue, value, onSlidingComplete, label }: Props) => {
  const [width, setWidth] = useState(0);
  const [dragged, setDragged] = useState<number>();
  const shown = dragged ?? value;
  const share = Math.min(1, Math.max(0, shown / maximumValue));

  const valueAt = ({ nativeEvent }: GestureResponderEvent) =>
    Math.min(1, Math.max(0, nativeEvent.locationX / Math.max(1, width))) * maximumValue;
  const step = (direction: 1 | -1) =>
    onSlidingComplete(Math.min(maximumValue, Math.max(0, value + (direction * maximumValue) / STEPS)));

  return (
    <View
      accessible
      role="slider"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={Math.round(maximumValue)}
      aria-valuenow={Math.round(shown)}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
      className="h-[48px] flex-1 justify-center"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      // The gallery around it must not take the drag for a swipe.
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        setDragged(valueAt(event));
        return true;
      }}
      onResponderMove={(event) => setDragged(valueAt(event))}
      onResponderTerminate={() => setDragged(undefined)}
      onResponderRelease={(event) => {
        setDragged(undefined);
        onSlidingComplete(valueAt(event));
      }}
    >
      {/* Touches are measured from the bar, so nothing in it may take them. */}
      <View pointerEvents="none" className="h-[4px] rounded-full bg-grey-300">
        <View className="h-full rounded-full bg-action-primary" style={{ width: `${share * 100}%` }} />
        <View
          className="absolute -top-[6px] -ml-[8px] size-[16px] rounded-full bg-action-primary"
          style={{ left: `${share * 100}%` }}
        />
      </View>
    </View>
  );
};
