import type { ChatClient } from '@/platform/chatClient';
import { makeTokenProvider, type TokenSource } from './makeTokenProvider';
import { rememberTypedTexts } from './typedTexts';

/** One for the process: whoever connects next waits for the end of the last connection. */
let ended: Promise<unknown> = Promise.resolve();

const isConnectingOrConnected = (client: ChatClient) => client.setUserPromise !== null;

/** Without its mark the client takes the next user as a new one. */
export const disconnectChatUser = async (client: ChatClient) => {
  rememberTypedTexts(client);
  client.setUserPromise = null;
  await client.disconnectUser();
};

/** Ends the connection once `isFree`: a sign-out still needs it. */
export const endChatConnection = (getClient: () => ChatClient | undefined, isFree: Promise<unknown>) => {
  ended = Promise.all([ended, isFree])
    .then(() => {
      const client = getClient();
      return client && disconnectChatUser(client);
    })
    // The next connection begins anew either way.
    .catch(() => {});
};

/** Connects the user, unless the client already is or becomes theirs. Tells whether it is to be handed out. */
export const connectChatUser = async (
  client: ChatClient,
  { id, ...source }: TokenSource & { id: string },
): Promise<boolean> => {
  const { isWanted } = source;
  await ended;
  if (!isWanted()) return false;
  if (isConnectingOrConnected(client)) {
    if (client.userID === id) return true;
    await disconnectChatUser(client);
    if (!isWanted()) return false;
  }
  return Boolean(await client.connectUser({ id }, makeTokenProvider(source)));
};
