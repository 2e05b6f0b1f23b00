import { useChannelContext, useChatContext } from '@/platform/chatKit';

/** The client and the conversation on whose screen this is asked. */
export const useChatChannelContext = () => {
  const { client } = useChatContext();
  const { channel } = useChannelContext();
  return { client, channel };
};
