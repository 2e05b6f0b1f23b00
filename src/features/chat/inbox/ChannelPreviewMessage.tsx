import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import type { StreamChatMessageDeliveryStatus } from '@/shared-common/enums/StreamChatMessageDeliveryStatus';
import type { ChatMessage } from '@/shared-frontend/chat/ChannelSnapshot';
import { deliveryStatusIconMap } from '@/shared-frontend/chat/deliveryStatus';
import { formatLatestMessage } from '@/shared-frontend/chat/formatLatestMessage';
import { isNegotiationMessage } from '@/shared-frontend/chat/messageKinds';
import { t } from '@/translations/i18n';
import { UnreadCountBadge } from './UnreadCountBadge';

type Props = {
  lastMessage?: ChatMessage;
  text: string;
  status?: StreamChatMessageDeliveryStatus;
  unreadCount: number;
};

/** The last message in one line: how far it has come, what it says, how many are new. */
export const ChannelPreviewMessage = ({ lastMessage, text, status, unreadCount }: Props) => {
  const { message } = formatLatestMessage(lastMessage, text, t);
  const icon = status && deliveryStatusIconMap[status];
  const isAboutMoney = lastMessage !== undefined && isNegotiationMessage(lastMessage);
  const color = isAboutMoney ? 'text-brand-trust' : 'text-content-secondary';
  return (
    <View className="min-h-[20px] flex-row items-center gap-[6px]">
      {icon && <BaseIcon name={icon.name} style={{ fontSize: 16, color: colors[icon.color] }} />}
      <TextPStandard
        numberOfLines={1}
        className={`max-w-[90%] flex-1 ${unreadCount ? 'font-text-bold' : ''} ${unreadCount && !isAboutMoney ? '' : color}`}
      >
        {message}
      </TextPStandard>
      <UnreadCountBadge count={unreadCount} />
    </View>
  );
};
