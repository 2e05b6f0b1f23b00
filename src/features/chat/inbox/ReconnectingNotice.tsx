import { View } from 'react-native';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { useAnnouncement } from '@/mobile-ui-library/useAnnouncement';
import { useChatContext, useTranslationContext } from '@/platform/chatKit';

/** The kit's own lies over the first conversation and takes its presses. */
export const ReconnectingNotice = () => {
  const { isOnline } = useChatContext();
  const { t } = useTranslationContext();
  const text = isOnline === false ? t('Reconnecting...') : undefined;
  useAnnouncement(text);
  return text ? (
    <View className="pointer-events-none absolute bottom-300 self-center rounded-full bg-grey-500 px-300 py-100">
      <TextPCaption role="status" className="text-content-invert">
        {text}
      </TextPCaption>
    </View>
  ) : null;
};
