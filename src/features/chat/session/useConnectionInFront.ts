import { useEffect } from 'react';
import { appState } from '@/platform/appState';
import type { ChatClient } from '@/platform/chatClient';

/**
 * Keeps the connection for as long as the app is in front: the service pushes nothing to somebody who is connected.
 * The kit's views do the same, but only people who open the chat have them.
 */
export const useConnectionInFront = (client?: ChatClient) => {
  useEffect(() => {
    if (!client) return;
    return appState.onChange((state) => {
      // One that is still being made is left to whoever waits for it.
      if (state === 'background' && client.wsConnection?.isHealthy) client.closeConnection();
      if (state === 'active' && client.userID) {
        client.openConnection()?.catch(() => {
          // It goes on trying by itself.
        });
      }
    });
  }, [client]);
};
