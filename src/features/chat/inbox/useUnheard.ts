import { useEffect, useReducer } from 'react';
import type { ChatClient } from '@/platform/chatClient';
import { isUnheard } from '../getUnsent';

/**
 * The conversations that only this phone knows. While there are any, each event draws the list anew: it may take one
 * away or put another conversation above it, and the chat kit looks after those of the service alone.
 */
export const useUnheard = (client: ChatClient) => {
  'use no memo';
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const unheard = Object.values(client.activeChannels).filter(isUnheard);
  const isAny = unheard.length > 0;
  useEffect(() => {
    if (!isAny) return;
    const { unsubscribe } = client.on(redraw);
    return unsubscribe;
  }, [client, isAny]);
  return unheard;
};
