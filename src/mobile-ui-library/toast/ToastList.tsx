import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Toast } from './Toast';
import { type ToastRecord, ToastType } from './toastState';

/** Is there before its first toast: screen readers announce only what comes into a region that they know. */
export const ToastList = ({ toasts }: { toasts: ToastRecord[] }) => {
  const { top } = useSafeAreaInsets();
  return (
    <View
      accessibilityLiveRegion="polite"
      pointerEvents="box-none"
      className="absolute inset-x-0 top-0 z-[5] items-center"
      style={{ paddingTop: Math.max(top, 8) }}
    >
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
  );
};
