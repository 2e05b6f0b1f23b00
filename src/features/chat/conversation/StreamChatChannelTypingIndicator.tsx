import { TypingIndicator, useChannelContext, useChatContext } from '@/platform/chatKit';
import { getChannelMember, isBlockedUser } from '@/shared-frontend/chat/channelMembers';
import { useChannelSnapshot } from '../useChannelSnapshot';

export const StreamChatChannelTypingIndicator = () => {
  const { client } = useChatContext();
  const channel = useChannelSnapshot(useChannelContext().channel);
  return isBlockedUser(channel, getChannelMember(channel, client)) ? null : <TypingIndicator />;
};
