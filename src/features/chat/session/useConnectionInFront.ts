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
    // One that is still being made is left to whoever waits for it.
    const closeIfAway = (state = appState.current()) => {
      if (state === 'background' && client.wsConnection?.isHealthy) client.closeConnection();
    };
    // The app may have been left before the connection stood: here, and after each return.
    closeIfAway();
    return appState.onChange((state) => {
      closeIfAway(state);
      if (state === 'active' && client.userID) {
        client.openConnection()?.then(
          () => closeIfAway(),
          () => {
            // It goes on trying by itself.
          },
        );
      }
    });
  }, [client]);
};
