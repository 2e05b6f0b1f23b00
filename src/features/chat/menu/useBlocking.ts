import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import type { ChatChannel, ChatClient } from '@/platform/chatClient';
import { getFailureKey } from '@/services/graphql/getFailureKey';
import { getChannelMember } from '@/shared-frontend/chat/channelMembers';
import { useChannelSnapshot } from '../useChannelSnapshot';

/** Blocks the other one for this conversation, or ends that, and fetches what has changed. */
export const useBlocking = (client: ChatClient, channel: ChatChannel, onDone: () => void) => {
  const { errorNotification } = useNotification();
  const memberId = getChannelMember(useChannelSnapshot(channel), client)?.user?.id;

  const run = async (change: (memberId: string) => Promise<unknown>) => {
    if (!memberId) return;
    try {
      await change(memberId);
      await channel.watch();
      onDone();
    } catch (failure) {
      errorNotification(getFailureKey(failure));
    }
  };

  return {
    block: () => run((id) => channel.shadowBan(id, { banned_by_id: client.userID })),
    unblock: () => run((id) => channel.removeShadowBan(id)),
  };
};
