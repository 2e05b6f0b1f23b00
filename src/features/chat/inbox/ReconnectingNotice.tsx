import { View } from 'react-native';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { useChatContext, useTranslationContext } from '@/platform/chatKit';

/** The kit's own lies over the first conversation and takes its presses. */
export const ReconnectingNotice = () => {
  const { isOnline } = useChatContext();
  const { t } = useTranslationContext();
  return isOnline === false ? (
    <View className="pointer-events-none absolute bottom-300 self-center rounded-full bg-grey-500 px-300 py-100">
      <TextPCaption role="status" className="text-content-invert">
        {t('Reconnecting...')}
      </TextPCaption>
    </View>
  ) : null;
};
