import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Toast } from './Toast';
import { type ToastRecord, ToastType } from './toastState';
import { useFieldBelow } from './useFieldBelow';

const MARGIN = 8;
/** Of the tallest header: with the way back covered, nobody could leave the screen meanwhile. */
export const HEADER = 52;

type Props = { toasts: ToastRecord[]; headHeight: number };

export const ToastList = ({ toasts, headHeight }: Props) => {
  const { top } = useSafeAreaInsets();
  const [height, setHeight] = useState(0);
  const start = headHeight ? top + headHeight + MARGIN : Math.max(top, MARGIN);
  const fieldEdge = useFieldBelow(toasts.length ? start + height : 0);
  return (
    <View
      pointerEvents="box-none"
      className="absolute inset-x-0 z-[5] items-center"
      // Below the field that is being corrected. On Android a card's elevation beats any order.
      style={{ top: fieldEdge === undefined ? start : fieldEdge + MARGIN, elevation: 2 }}
    >
      <View pointerEvents="box-none" onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {toasts.map(({ id, content, type, timeToLive }) => (
          <Toast
            key={id}
            id={id}
            content={content}
            type={type === ToastType.Success ? ToastType.Success : ToastType.Error}
            timeToLive={timeToLive}
          />
        ))}
      </View>
    </View>
  );
};
