import { Config } from '@/config/Config';
import { type ChatClient, loadChatClient } from '@/platform/chatClient';
import { holdRestart } from '@/services/updates/holdRestart';
import { checkIncoming } from './checkIncoming';
import { noteLoadedConversations } from './conversation/loadedConversations';
import { keepMessages } from './keepMessages';
import { hasUnsent } from './session/hasUnsent';
import { restoreTypedTexts } from './session/typedTexts';

let client: ChatClient | undefined;

/** The client that all of the chat shares, loaded at the first call. A sign-out only disconnects it. */
export const getStreamChatClient = async (): Promise<ChatClient> => {
  const loaded = await loadChatClient(Config.STREAM_CHAT_API_KEY, Config.STREAM_CHAT_URL);
  if (!client) {
    checkIncoming(loaded);
    keepMessages(loaded);
    noteLoadedConversations(loaded);
    restoreTypedTexts(loaded);
    holdRestart(() => hasUnsent(loaded));
  }
  client = loaded;
  return client;
};

/** The client if this run has needed it: what ends with a session loads nothing. */
export const getUsedStreamChatClient = () => client;
