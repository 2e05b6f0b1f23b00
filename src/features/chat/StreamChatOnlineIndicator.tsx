import { View } from 'react-native';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { ListingStatus } from '@/shared-common/enums/ListingStatus';
import { UserStatus } from '@/shared-common/enums/UserStatus';
import type { ChatMemberUser } from '@/shared-frontend/chat/ChannelSnapshot';
import { t } from '@/translations/i18n';
import { ListingStatusBadge, UserStatusBadge } from './StatusBadge';

type Props = {
  user?: Pick<ChatMemberUser, 'online'> | null;
  withText?: boolean;
  isUserBlocked?: boolean;
  isListingBlocked?: boolean;
};

const Dot = () => <View className="size-[5px] rounded-full bg-brand" />;

/** Whether somebody is there, or what keeps them from it. */
export const StreamChatOnlineIndicator = ({
  user,
  withText = false,
  isUserBlocked = false,
  isListingBlocked = false,
}: Props) => {
  if (!user) return null;
  if (!withText) return user.online ? <Dot /> : null;
  if (isUserBlocked || isListingBlocked) {
    return (
      <View className="ml-200">
        {isUserBlocked ? (
          <UserStatusBadge status={UserStatus.Blocked} />
        ) : (
          <ListingStatusBadge status={ListingStatus.Blocked} />
        )}
      </View>
    );
  }
  return (
    <View className="flex-row items-center gap-[6px]">
      {user.online && <Dot />}
      <TextPCaption className="text-content-secondary">
        {t(user.online ? 'chat:online' : 'chat:offline')}
      </TextPCaption>
    </View>
  );
};
