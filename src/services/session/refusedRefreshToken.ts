import { getApolloClient } from '../graphql/apolloClient';
import { getGraphQLErrors, type ServerGraphQLError } from '../graphql/errors';
import { endSession } from './endSession';
import { MobileAuthTokenStorage } from './MobileAuthTokenStorage';

const keyOf = ({ translationKey, extensions }: ServerGraphQLError) =>
  translationKey ?? extensions?.translationKey;

/** Whether the server refused with this key. Every error must be one that the server named. */
const isRefusedWith = (failure: unknown, key: string) => {
  const keys = getGraphQLErrors(failure).map(keyOf);
  return keys.every(Boolean) && keys.includes(key);
};

export const isUnknownToken = (failure: unknown) => isRefusedWith(failure, 'token.refreshTokenNotExists');

/** Forgets a token that the server doesn't know. One that has been replaced meanwhile says nothing about the session. */
export const forgetUnknownToken = async (refused: string) => {
  const storage = MobileAuthTokenStorage.getInstance();
  const session = storage.sessionNumber;
  const held = storage.getAuthToken();
  const known = held ?? (await storage.readStoredToken());
  if (known?.refreshToken !== refused || storage.sessionNumber !== session) return;
  const forgotten = storage.reset();
  if (held) getApolloClient()?.clearStore();
  await forgotten;
};

/** Ends the session when its refresh token has expired, which leads to the welcome screen. */
export const endExpiredSession = (storage: MobileAuthTokenStorage, refused?: string, failure?: unknown) => {
  const isStillHeld = refused && storage.getAuthToken()?.refreshToken === refused;
  if (isStillHeld && isRefusedWith(failure, 'token.refreshTokenExpired')) endSession(storage).catch(() => {});
};
