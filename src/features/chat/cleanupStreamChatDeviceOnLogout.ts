import type { ChatClient } from '@/platform/chatClient';
import { keyValueStore } from '@/platform/keyValueStore';
import { logger } from '@/services/logger/logger';
import { STREAM_CHAT_PUSH_TOKEN_KEY } from './chatStorageKeys';

const errorName = 'StreamChatLogoutCleanupError';

/** Ends the chat's pushes to this device. Never rejects; tells whether the chat has forgotten the device. */
export const cleanupStreamChatDeviceOnLogout = async (client?: ChatClient): Promise<boolean> => {
  logger.logInfo('StreamChatLogoutCleanupStart');
  try {
    const token = await keyValueStore.getItem(STREAM_CHAT_PUSH_TOKEN_KEY);
    // At once: by the time a slow chat answers, the next session may have noted its own.
    await keyValueStore.removeItem(STREAM_CHAT_PUSH_TOKEN_KEY);
    let isForgotten = !token;
    if (token && client?.userID) {
      try {
        await client.removeDevice(token);
        isForgotten = true;
      } catch (error) {
        logger.recordError(error, errorName);
      }
    }
    logger.logInfo('StreamChatLogoutCleanupSuccess');
    return isForgotten;
  } catch (error) {
    logger.recordError(error, errorName);
    return false;
  }
};
