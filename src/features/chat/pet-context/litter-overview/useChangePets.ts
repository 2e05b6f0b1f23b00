import { useRef } from 'react';
import { isConnectionLost } from '@/services/network/isConnectionLost';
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
 * after a lost answer it looks whether the change was made, and again before it is sent once more.
 */
export const useChangePets = (channelId: string) => {
  const { sendMultiPetContextChangeMessage } = useChatSendPetContextSetMessage();
  const isUnsure = useRef(false);

  return async (petIds: string[]) => {
    if (isUnsure.current && (await isAbout(channelId, petIds))) return;
    try {
      await sendMultiPetContextChangeMessage(channelId, petIds);
      isUnsure.current = false;
    } catch (failure) {
      // A refusal says nothing about the attempts before it.
      if (isConnectionLost(failure)) isUnsure.current = true;
      const isDone = isUnsure.current && (await isAbout(channelId, petIds).catch(() => false));
      if (!isDone) throw failure;
    }
  };
};
