import { useEffect } from 'react';
import type { ChatClient } from '@/platform/chatClient';

/** Begins the registration and gives what ends it, at whatever point it stands. */
const followDevice = (client: ChatClient, userId: string) => {
  let isWanted = true;
  let end: (() => void) | undefined;
  const register = async () => {
    const { registerStreamChatDevice } = await import('./registerStreamChatDevice');
    end = await registerStreamChatDevice(client, () => isWanted && client.userID === userId);
    if (!isWanted) end?.();
  };
  register().catch(() => {
    // The part couldn't be fetched; the next connection tries again.
  });
  return () => {
    isWanted = false;
    end?.();
  };
};

type Options = { chatClient?: ChatClient; isEnabled: boolean };

/** Follows the client: whoever is connected gets this device, and nobody else does. */
export const useRegisterStreamChatDevice = ({ chatClient, isEnabled }: Options) => {
  const userId = chatClient?.userID;
  useEffect(() => {
    if (chatClient && userId && isEnabled) return followDevice(chatClient, userId);
  }, [chatClient, userId, isEnabled]);
};
