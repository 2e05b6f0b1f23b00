import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useIsInSight } from '@/navigation/useIsInSight';
import type { ChatClient, ChatEvent } from '@/platform/chatClient';
import { getFailureKey } from '@/services/graphql/getFailureKey';

/** What the service tells everybody; right after a lost connection it may tell it to all but this person. */
const show = (
  client: ChatClient,
  type: 'message.updated' | 'message.deleted',
  message: ChatEvent['message'],
) => client.dispatchEvent({ type, cid: message?.cid, message });

/**
 * Changes and deletes messages. The kit keeps a failure to itself: people would take the change for done, and read
 * "Message deleted" while the other one still reads the message.
 */
export const useMessageChanges = (client: ChatClient) => {
  const { errorNotification } = useNotification();
  const isInSight = useIsInSight();
  const tell = (failure: unknown) => {
    if (isInSight()) errorNotification(getFailureKey(failure));
  };

  const updateMessage = async (
    _channelId: string,
    message: Parameters<ChatClient['updateMessage']>[0],
    options?: Parameters<ChatClient['updateMessage']>[2],
  ) => {
    try {
      const answer = await client.updateMessage(message, undefined, options);
      show(client, 'message.updated', answer.message);
      return answer;
    } catch (failure) {
      tell(failure);
      throw failure;
    }
  };
  const deleteMessage = (id: string) => {
    client
      .deleteMessage(id)
      .then(({ message }) => show(client, 'message.deleted', message))
      .catch(tell);
  };
  return { updateMessage, deleteMessage };
};
