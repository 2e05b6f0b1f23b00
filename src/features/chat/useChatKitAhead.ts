import { useEffect } from 'react';
import type { ChatClient } from '@/platform/chatClient';
import { startIsOver } from '@/platform/startIsOver';

/**
 * Makes the ready-made views ready in a quiet moment, for whoever is connected before opening the inbox: people who
 * have conversations.
 */
export const useChatKitAhead = (client?: ChatClient) => {
  useEffect(() => {
    if (!client) return;
    let isWanted = true;
    const prepare = async () => {
      await startIsOver();
      if (!isWanted) return;
      const { runModules } = await import('./kit/ChatKitStack');
      requestIdleCallback(() => isWanted && runModules());
    };
    prepare().catch(() => {
      // Fetched again when the inbox is opened.
    });
    return () => {
      isWanted = false;
    };
  }, [client]);
};
