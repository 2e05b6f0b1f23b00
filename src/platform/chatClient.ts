import type { StableWSConnection, StreamChat } from 'stream-chat';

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

/** The kit calls it right before it closes a connection. Only Node.js has one: elsewhere the connection stayed open. */
const provideListenerRemoval = (sockets: { readonly close: unknown; removeAllListeners?: () => void }) => {
  sockets.removeAllListeners ??= () => {};
};

let isPrepared = false;

/** The kit doesn't wait for a connection that it begins anew: its failure would be reported as a crash of the app. */
const bearFailedReturns = (connections: StableWSConnection) => {
  if (isPrepared) return;
  isPrepared = true;
  const reconnect = connections._reconnect;
  connections._reconnect = function (options) {
    return reconnect.call(this, options).catch(() => {});
  };
};

/** The chat's one client of this process. `address` names a chat other than the hosted one. */
export const loadChatClient = async (apiKey: string, address?: string): Promise<StreamChat> => {
  const kit = await import('stream-chat');
  provideListenerRemoval(WebSocket.prototype);
  bearFailedReturns(kit.StableWSConnection.prototype);
  const client = kit.StreamChat.getInstance(apiKey, { timeout: 10_000, allowServerSideConnect: false });
  if (address) client.setBaseURL(address);
  return client;
};
