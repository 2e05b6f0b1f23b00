import { useEffect } from 'react';
import type { ChatClient } from '@/platform/chatClient';
import { startIsOver } from '@/platform/startIsOver';
import { ChatKitPart } from './ChatKitPart';

const prepare = async (isWanted: () => boolean) => {
  await startIsOver();
  if (!isWanted()) return;
  await ChatKitPart.fetchPart();
  const { runModules } = await import('./kit/ChatKitStack');
  requestIdleCallback(() => isWanted() && runModules());
};

/**
 * Makes the ready-made views ready in a quiet moment, for whoever is connected before opening the inbox: people who
 * have conversations.
 */
export const useChatKitAhead = (client?: ChatClient) => {
  useEffect(() => {
    if (!client) return;
    let isConnected = true;
    prepare(() => isConnected).catch(() => {
      // Fetched again when the inbox is opened.
    });
    return () => {
      isConnected = false;
    };
  }, [client]);
};
