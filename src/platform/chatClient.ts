import type { StreamChat } from 'stream-chat';

export type {
  AttachmentPreUploadMiddleware,
  Channel as ChatChannel,
  ChannelFilters,
  Event as ChatEvent,
  FileLike,
  FileReference,
  MessageComposer,
  StreamChat as ChatClient,
} from 'stream-chat';

/** The chat's one client of this process. `address` names a chat other than the hosted one. */
export const loadChatClient = async (apiKey: string, address?: string): Promise<StreamChat> => {
  const kit = await import('stream-chat');
  const client = kit.StreamChat.getInstance(apiKey, { timeout: 10_000, allowServerSideConnect: false });
  if (address) client.setBaseURL(address);
  return client;
};
