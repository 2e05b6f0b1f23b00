import { View } from 'react-native';
import { IdVerificationBadge } from '@/mobile-ui-library/IdVerificationBadge';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import type { ChatMemberUser } from '@/shared-frontend/chat/ChannelSnapshot';
import { StreamChatOnlineIndicator } from '../StreamChatOnlineIndicator';

type Props = {
  subtitle: string;
  isBuyerView: boolean;
  isIDVBadgeVisible: boolean;
  member?: { user?: Pick<ChatMemberUser, 'online'> | null };
};

export const ChannelPreviewSubtitle = ({ subtitle, isBuyerView, isIDVBadgeVisible, member }: Props) => (
  <View className="flex-row items-center gap-[6px]">
    {isBuyerView && <StreamChatOnlineIndicator user={member?.user} />}
    <TextPCaption numberOfLines={1} className="shrink text-content-secondary">
      {subtitle}
    </TextPCaption>
    {isIDVBadgeVisible && (
      <View className="-ml-200">
        <IdVerificationBadge verified badgeType="text" />
      </View>
    )}
  </View>
);
