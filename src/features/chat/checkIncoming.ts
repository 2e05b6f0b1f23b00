import type { ChatClient } from '@/platform/chatClient';
import { logger } from '@/services/logger/logger';
import { readChatAnswer } from '@/shared-frontend/chat/readChatAnswer';

/** The same, without what can't be read. */
const check = <TData>(data: TData) => (readChatAnswer(data) ?? data) as TData;

/** Reads all that the chat service answers and tells, before the client keeps any of it. */
export const checkIncoming = (client: ChatClient) => {
  client.axiosInstance.interceptors.response.use((response) => ({ ...response, data: check(response.data) }));
  const { dispatchEvent } = client;
  client.dispatchEvent = (event) => {
    try {
      dispatchEvent(check(event));
    } catch (error) {
      // Thrown into the connection, it would end the app.
      logger.recordError(error, 'StreamChatEventError', { type: event.type, cid: event.cid });
    }
  };
};
