import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { IdVerificationBadge } from '@/mobile-ui-library/IdVerificationBadge';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { colors } from '@/mobile-ui-library/theme/theme';
import { NavigationBackButton } from '@/navigation/NavigationBackButton';
import { STREAM_CHAT_ROUTE, TAB_ROUTE } from '@/navigation/routes';
import { useChannelContext, useChatContext } from '@/platform/chatKit';
import type { ChatMemberUser } from '@/shared-frontend/chat/ChannelSnapshot';
import { getChannelMember, isBlockedUser } from '@/shared-frontend/chat/channelMembers';
import { FaultBoundary } from '../FaultBoundary';
import { StreamChatOnlineIndicator } from '../StreamChatOnlineIndicator';
import { useChannelSnapshot } from '../useChannelSnapshot';

const BuyerVasChatPremiumBadgeSmall = () => (
  <View className="rounded-[4px] bg-green-500 px-100 py-[1px]">
    <BaseIcon svg name="Premium" width={14} height={14} color={colors.white} />
  </View>
);

const Person = ({ user, isBlocked }: { user: ChatMemberUser; isBlocked: boolean }) => (
  <View className="min-w-0 flex-1 py-[6px] pl-200">
    <View className="flex-row flex-wrap items-center gap-x-[6px]">
      <TextH6SemiBold role="heading" numberOfLines={1} className="shrink">
        {user.name}
      </TextH6SemiBold>
      {user.buyerVasMembership ? <BuyerVasChatPremiumBadgeSmall /> : null}
      {user.idVerified && (
        // The badge keeps a distance of its own, also at the start of a line.
        <View className="-ml-200">
          <IdVerificationBadge verified badgeType="text" />
        </View>
      )}
    </View>
    <StreamChatOnlineIndicator user={user} withText isUserBlocked={isBlocked} />
  </View>
);

/** The way back, and with whom one talks. */
export const StreamChatHeaderLeft = () => {
  const navigation = useNavigation();
  const { client, setActiveChannel } = useChatContext();
  const channel = useChannelSnapshot(useChannelContext().channel);
  const member = getChannelMember(channel, client);
  const user = member?.user;
  if (!user) return null;

  const goToInbox = () => {
    setActiveChannel(undefined);
    navigation.navigate(TAB_ROUTE.StreamChat, { screen: STREAM_CHAT_ROUTE.StreamChatChannelList, pop: true });
  };

  return (
    <View className="min-w-0 flex-1 flex-row items-center">
      <NavigationBackButton disableDefaultBehavior onBack={goToInbox} />
      <FaultBoundary part={`person of ${channel.cid}`}>
        <Person user={user} isBlocked={isBlockedUser(channel, member)} />
      </FaultBoundary>
    </View>
  );
};
