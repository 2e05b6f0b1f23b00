import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { useChannelsContext } from '@/platform/chatKit';
import { t } from '@/translations/i18n';

/** Above conversations that aren't the answer to what was asked for last. */
export const OutdatedNotice = ({ onRetry }: { onRetry?: () => void }) => (
  <TouchableOpacity
    role="button"
    className="min-h-[44px] flex-row items-center justify-between gap-300 bg-surface-background px-300"
    onPress={onRetry}
  >
    <TextPCaption className="shrink">{t('chat:errorList.header')}</TextPCaption>
    <TextPCaptionSemiBold className="text-action-primary">{t('chat:errorList.retry')}</TextPCaptionSemiBold>
  </TouchableOpacity>
);

/** In the inbox, where the kit's own lies over the first conversation. */
export const ListOutdatedNotice = () => {
  const { channels, error, refreshList } = useChannelsContext();
  return error && channels?.length ? <OutdatedNotice onRetry={refreshList} /> : null;
};
