import { useEffect } from 'react';
import type { ChatClient } from '@/platform/chatClient';

/** Follows the client: whoever is connected gets this device, and nobody else does. */
export const useRegisterStreamChatDevice = ({
  chatClient,
  isEnabled,
}: {
  chatClient?: ChatClient;
  isEnabled: boolean;
}) => {
  const userId = chatClient?.userID;

  useEffect(() => {
    if (!chatClient || !userId || !isEnabled) return;
    let isWanted = true;
    let end: (() => void) | undefined;
    const register = async () => {
      const { registerStreamChatDevice } = await import('./registerStreamChatDevice');
      end = await registerStreamChatDevice(chatClient, () => isWanted && chatClient.userID === userId);
      if (!isWanted) end?.();
    };
    register().catch(() => {
      // The part couldn't be fetched; the next connection tries again.
    });
    return () => {
      isWanted = false;
      end?.();
    };
  }, [chatClient, userId, isEnabled]);
};
