import { type ReactNode, useReducer } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Toast } from './Toast';
import { ToastContext, useControllerState } from './ToastContext';
import { ToastType, toastReducer } from './toastState';

/** Holds the app's toasts and draws them over its content. */
export const ToastContextController = ({ children }: { children: ReactNode }) => {
  const [{ toasts }, dispatch] = useReducer(toastReducer, { toasts: [] });
  const { top } = useSafeAreaInsets();
  return (
    <ToastContext value={useControllerState(dispatch)}>
      {children}
      <View
        pointerEvents="box-none"
        className="absolute inset-x-0 top-0 z-[5] items-center"
        style={{ paddingTop: top }}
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
    </ToastContext>
  );
};
