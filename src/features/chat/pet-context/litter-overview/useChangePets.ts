import { useRef } from 'react';
import { findOutcome } from '@/services/lost-answers/findOutcome';
import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';
import { getChannelPets } from '@/shared-frontend/chat/channelSubject';
import { findConversation } from '../../findConversation';
import { getStreamChatClient } from '../../getStreamChatClient';
import { useChatSendPetContextSetMessage } from './useChatSendPetContextSetMessage';

/** Whether a conversation is about these pets and no others. */
const isAbout = async (channelId: string, petIds: string[]) => {
  const found = await findConversation(await getStreamChatClient(), channelId);
  // The client doesn't know the fields that the marketplace writes.
  const pets = getChannelPets(found?.data as ChannelSnapshot['data']);
  return pets.length === petIds.length && pets.every(({ id }) => petIds.includes(id));
};

/**
 * Changes which pets a conversation is about. The marketplace announces each change there, also one to the same pets:
 * after a failure it looks whether the change was made, and again before it is sent once more.
 */
export const useChangePets = (channelId: string) => {
  const { sendMultiPetContextChangeMessage } = useChatSendPetContextSetMessage();
  const isUnsure = useRef(false);

  /** Gives the failure, unless the conversation is about these pets now. */
  return async (petIds: string[]) => {
    const isDone = () => isAbout(channelId, petIds);
    const send = async () => {
      if (!isUnsure.current || !(await isDone())) await sendMultiPetContextChangeMessage(channelId, petIds);
    };
    const failure = await findOutcome(send, isDone).then(
      () => undefined,
      (error: unknown) => ({ error }),
    );
    isUnsure.current = Boolean(failure);
    return failure;
  };
};
