import { View } from 'react-native';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';

export const UnreadCountBadge = ({ count }: { count: number }) =>
  count > 0 ? (
    <View className="h-[18px] min-w-[18px] shrink-0 items-center justify-center rounded-full bg-action-secondary px-100">
      <TextPCaptionSemiBold className="text-[10px] text-yellow-900 leading-[12px]">
        {count > 99 ? '99+' : count}
      </TextPCaptionSemiBold>
    </View>
  ) : null;
