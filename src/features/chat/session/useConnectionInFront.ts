import { useEffect } from 'react';
import { appState } from '@/platform/appState';
import type { ChatClient } from '@/platform/chatClient';
import { onReturn } from '@/services/network/onReturn';

/** The client waits longer after each failure: for a fresh token it would let pass up to 25 seconds once all is well. */
const forgetFailures = ({ wsConnection }: ChatClient) => {
  if (wsConnection) wsConnection.consecutiveFailures = 0;
};

/**
 * Keeps the connection for as long as the app is in front: the service pushes nothing to somebody who is connected.
 * The kit's views do the same, but only people who open the chat have them.
 */
export const useConnectionInFront = (client?: ChatClient) => {
  useEffect(() => client && onReturn(() => forgetFailures(client)), [client]);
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
