import { memo } from 'react';
import { View } from 'react-native';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { ChatAvatar } from '../ChatAvatar';
import { StreamChatOnlineIndicator } from '../StreamChatOnlineIndicator';
import { BuyerVasChatPremiumBadge } from './BuyerVasChatPremiumBadge';
import { ChannelPreviewMessage, type LastLine } from './ChannelPreviewMessage';
import { ChannelPreviewSubtitle } from './ChannelPreviewSubtitle';

type Props = LastLine & {
  onOpen: () => void;
  title: string;
  subtitle?: string;
  image?: string;
  time?: string;
  isOnline: boolean;
  isBuyerView: boolean;
  isPremiumVisible: boolean;
  isIDVBadgeVisible: boolean;
  isChannelBlocked: boolean;
};

const Row = ({
  onOpen,
  title,
  subtitle,
  image,
  time,
  isOnline,
  isBuyerView,
  isPremiumVisible,
  isIDVBadgeVisible,
  isChannelBlocked,
  ...lastLine
}: Props) => {
  const user = { online: isOnline };
  const faded = isChannelBlocked ? 'opacity-50' : '';
  return (
    <TouchableOpacity
      role="button"
      className="min-h-[90px] flex-row items-center gap-250 bg-surface-primary px-300 py-250"
      onPress={onOpen}
    >
      <View aria-hidden>
        <ChatAvatar
          name={title}
          image={image}
          size="l"
          shape={isBuyerView ? 'square' : 'circle'}
          isBlocked={isChannelBlocked}
        />
      </View>
      <View className="flex-1 gap-50">
        <View className={`flex-row items-center gap-[6px] ${faded}`}>
          {!isBuyerView && <StreamChatOnlineIndicator user={user} />}
          <TextH6SemiBold numberOfLines={1} className="shrink">
            {title}
          </TextH6SemiBold>
          {isPremiumVisible && <BuyerVasChatPremiumBadge />}
          <TextPCaption className="ml-auto shrink-0 text-content-secondary">{time}</TextPCaption>
        </View>
        {subtitle ? (
          <ChannelPreviewSubtitle {...{ subtitle, isBuyerView, isIDVBadgeVisible, member: { user } }} />
        ) : null}
        <View className={faded}>
          <ChannelPreviewMessage {...lastLine} />
        </View>
      </View>
    </TouchableOpacity>
  );
};

/**
 * A row of the inbox, in plain values. By hand, since the compiler compares objects: every event gives a new snapshot
 * of its conversation, and all rows would be drawn again beneath the one that is open.
 */
export const ConversationRow = memo(Row);
