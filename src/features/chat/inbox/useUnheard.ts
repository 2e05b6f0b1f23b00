import { useEffect, useReducer } from 'react';
import type { ChatClient } from '@/platform/chatClient';
import { isUnheard } from './belongsToList';

/** What may take such a conversation away, or put another one above it. */
const changes: readonly string[] = [
  'message.new',
  'channel.hidden',
  'channel.deleted',
  'notification.channel_deleted',
  'notification.removed_from_channel',
];

/** The conversations that only this phone knows. The chat kit, which draws the list, looks after those of the service. */
export const useUnheard = (client: ChatClient) => {
  'use no memo';
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    const { unsubscribe } = client.on(({ type }) => {
      if (changes.includes(type)) redraw();
    });
    return unsubscribe;
  }, [client]);
  return Object.values(client.activeChannels).filter(isUnheard);
};
