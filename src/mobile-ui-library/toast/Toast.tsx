import { View } from 'react-native';
import { BaseIcon } from '../icon/BaseIcon';
import { TouchableOpacity } from '../TouchableOpacity';
import { TextH6SemiBold } from '../text/TextH6SemiBold';
import { floatingShadow } from '../theme/floatingShadow';
import { colors } from '../theme/theme';
import { useToastContext } from './ToastContext';
import { type ToastRecord, ToastType } from './toastState';

export const TOAST_WIDTH = 320;
export const TOAST_HORIZONTAL_PADDING = 8;

const background = {
  [ToastType.Success]: colors['teal-700'],
  [ToastType.Warning]: colors['orange-700'],
  [ToastType.Error]: colors['red-700'],
  [ToastType.Info]: colors['blue-500'],
};

type Props = Omit<ToastRecord, 'timeToLive'> & { timeToLive?: number; onClose?: () => void };

export const Toast = ({ id, content, type, timeToLive = 0, onClose }: Props) => {
  const { removeToast } = useToastContext();
  return (
    <TouchableOpacity
      // biome-ignore lint/plugin: `addToast` has it read out
      role="alert"
      className="mb-[5px] flex-row items-center justify-between rounded-[4px] py-100"
      style={[
        floatingShadow,
        {
          width: TOAST_WIDTH,
          paddingHorizontal: TOAST_HORIZONTAL_PADDING,
          backgroundColor: background[type],
        },
      ]}
      onPress={() => {
        removeToast(id);
        onClose?.();
      }}
    >
      <TextH6SemiBold className="shrink text-content-invert">{content}</TextH6SemiBold>
      {(onClose || timeToLive < 0) && (
        <View className="pl-200">
          <BaseIcon name="Close" style={{ fontSize: 16, color: colors.white }} />
        </View>
      )}
    </TouchableOpacity>
  );
};
