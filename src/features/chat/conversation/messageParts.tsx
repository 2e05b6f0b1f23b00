import { format } from 'date-fns/format';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { MessageTimestamp } from '@/platform/chatKit';
import { useNow } from '@/platform/useNow';
import { formatLastMessageAt } from '@/shared-frontend/chat/formatLastMessageAt';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';

export const MessageTimestampComponent = (props: ComponentProps<typeof MessageTimestamp>) => (
  <MessageTimestamp
    {...props}
    formattedDate={props.timestamp ? format(new Date(props.timestamp), 'hh:mm a') : ''}
  />
);

export const EmptyMessagesIndicator = () => (
  <View className="flex-1 items-center justify-end p-300">
    <TextPStandard className="text-center text-content-secondary">{t('chat:stream.emptyChat')}</TextPStandard>
  </View>
);

const Line = () => <View className="h-[1px] flex-1 bg-border-secondary" />;

export const StreamChatOInlineDateSeparator = ({ date }: { date?: Date }) => {
  const text = useNow((now) => formatLastMessageAt(date, t, marketplace, now));
  return (
    <View className="flex-row items-center gap-250 px-300 py-200">
      <Line />
      {text && <TextPCaption className="text-content-secondary">{text}</TextPCaption>}
      <Line />
    </View>
  );
};
