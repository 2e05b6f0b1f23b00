import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useIsInSight } from '@/navigation/useIsInSight';
import type { ChatClient } from '@/platform/chatClient';
import { getFailureKey } from '@/services/graphql/getFailureKey';

/** Changes a message. The kit keeps a failure to itself, and people would take the change for done. */
export const useMessageUpdate = (client: ChatClient) => {
  const { errorNotification } = useNotification();
  const isInSight = useIsInSight();
  return async (
    _channelId: string,
    message: Parameters<ChatClient['updateMessage']>[0],
    options?: Parameters<ChatClient['updateMessage']>[2],
  ) => {
    try {
      return await client.updateMessage(message, undefined, options);
    } catch (failure) {
      if (isInSight()) errorNotification(getFailureKey(failure));
      throw failure;
    }
  };
};
