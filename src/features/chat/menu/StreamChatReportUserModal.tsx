import { UserReportModal } from '@/features/public-profile/UserReportModal';
import { UserReportReasonScope } from '@/shared-common/schema.generated';
import { getChannelMember } from '@/shared-frontend/chat/channelMembers';
import { useChannelSnapshot } from '../useChannelSnapshot';
import { useChatChannelContext } from '../useChatChannelContext';

type Props = { visible: boolean; onClose: () => void };

/** Reports the other one of this conversation. */
export const StreamChatReportUserModal = ({ visible, onClose }: Props) => {
  const { client, channel } = useChatChannelContext();
  const snapshot = useChannelSnapshot(channel);
  const user = getChannelMember(snapshot, client)?.user;
  if (!user) return null;
  return (
    <UserReportModal
      subject={{
        context: UserReportReasonScope.Chat,
        channelId: snapshot.id,
        user: { id: user.id, name: user.name ?? '' },
      }}
      visible={visible}
      onClose={onClose}
    />
  );
};
