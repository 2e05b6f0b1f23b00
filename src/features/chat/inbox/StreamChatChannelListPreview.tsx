import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { STREAM_CHAT_ROUTE } from '@/navigation/routes';
import type { ChatChannel } from '@/platform/chatClient';
import { useChatContext } from '@/platform/chatKit';
import { getLastMessageDeliveryStatus } from '@/shared-frontend/chat/deliveryStatus';
import { formatLastMessageAt } from '@/shared-frontend/chat/formatLastMessageAt';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { BuyerVasChatPremiumBadge } from '../BuyerVasChatPremiumBadge';
import { ChatAvatar } from '../ChatAvatar';
import { getChannelPreviewData } from '../getChannelPreviewData';
import { StreamChatOnlineIndicator } from '../StreamChatOnlineIndicator';
import { useChannelSnapshot } from '../useChannelSnapshot';
import { ChannelPreviewMessage } from './ChannelPreviewMessage';
import { ChannelPreviewSubtitle } from './ChannelPreviewSubtitle';

type Props = { channel: ChatChannel; latestMessagePreview?: { previews: { text: string }[] } };

/** One conversation of the inbox. */
export const StreamChatChannelListPreview = ({ channel, latestMessagePreview }: Props) => {
  const navigation = useNavigation();
  const { client, setActiveChannel } = useChatContext();
  const snapshot = useChannelSnapshot(channel);
  const { id: channelId, data, state, unreadCount } = snapshot;
  if (!data || !channelId) return null;

  const { title, subtitle, isBuyerView, isPremiumVisible, isIDVBadgeVisible, isChannelBlocked, member } =
    getChannelPreviewData(snapshot, client);
  const lastMessage = state.messages.at(-1);
  // The ticks tell how far one's own words have come.
  const isOwn = lastMessage?.user?.id === client.userID;
  const faded = isChannelBlocked ? 'opacity-50' : '';

  const open = () => {
    setActiveChannel(channel);
    navigation.navigate(STREAM_CHAT_ROUTE.StreamChatChannel, { channelId });
  };

  return (
    <TouchableOpacity
      role="button"
      className="min-h-[90px] flex-row items-center gap-250 bg-surface-primary px-300 py-250"
      onPress={open}
    >
      <View aria-hidden>
        <ChatAvatar
          name={title}
          image={isBuyerView ? data.image : member?.user?.image}
          size="l"
          shape={isBuyerView ? 'square' : 'circle'}
          isBlocked={isChannelBlocked}
        />
      </View>
      <View className="flex-1 gap-50">
        <View className={`flex-row items-center gap-[6px] ${faded}`}>
          {!isBuyerView && <StreamChatOnlineIndicator user={member?.user} />}
          <TextH6SemiBold numberOfLines={1} className="shrink">
            {title}
          </TextH6SemiBold>
          {isPremiumVisible && <BuyerVasChatPremiumBadge />}
          <TextPCaption className="ml-auto shrink-0 text-content-secondary">
            {formatLastMessageAt(state.last_message_at, t, marketplace)}
          </TextPCaption>
        </View>
        {subtitle ? (
          <ChannelPreviewSubtitle {...{ subtitle, isBuyerView, isIDVBadgeVisible, member }} />
        ) : null}
        <View className={faded}>
          <ChannelPreviewMessage
            lastMessage={lastMessage}
            text={latestMessagePreview?.previews[1]?.text ?? lastMessage?.text ?? ''}
            status={isOwn ? getLastMessageDeliveryStatus(snapshot, lastMessage, member) : undefined}
            unreadCount={unreadCount}
          />
        </View>
      </View>
    </TouchableOpacity>
  );
};
