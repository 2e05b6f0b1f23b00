import { Config } from '@/config/Config';
import { getApolloClient } from '../graphql/apolloClient';
import { getAuthTokenRefresher } from '../graphql/getAuthTokenRefresher';
import { inTime } from '../network/requestTimeLimit';
import { keepPair } from './keepPair';
import { type AuthToken, MobileAuthTokenStorage } from './MobileAuthTokenStorage';
import { AuthError, SessionEndedError } from './sessionErrors';
import type { TokenRefresher } from './simpleAuthTokenRefresher';

type Options = {
  tokenStorage?: MobileAuthTokenStorage;
  tokenRefresher?: TokenRefresher;
  /** The device's copy, where the caller has read it already. */
  stored?: AuthToken;
};

let running: { session: number; storage: MobileAuthTokenStorage; result: Promise<AuthToken> } | undefined;

/**
 * Exchanges the session's refresh token, which works once, for a new pair.
 * Whoever calls during an exchange gets that one's result. It goes on when they have waited in vain.
 */
export const refreshSession = ({
  tokenStorage: storage = MobileAuthTokenStorage.getInstance(),
  tokenRefresher = getAuthTokenRefresher(Config.PUBLIC_API_URL),
  stored,
}: Options = {}): Promise<AuthToken> => {
  const session = storage.sessionNumber;
  // An exchange of a session that has ended is none of the present one's.
  if (running?.session === session && running.storage === storage) return inTime(running.result);

  const exchange = async () => {
    const held = storage.getAuthToken();
    const pair = held ?? stored ?? (await storage.readStoredToken());
    if (!pair) throw new AuthError('There is no token to refresh');
    const next = await tokenRefresher(pair.refreshToken);
    // A slow start has shown the app to a stranger, without their hearts.
    if (!held) await getApolloClient()?.clearStore();
    if (storage.sessionNumber !== session) throw new SessionEndedError();
    keepPair(storage, next);
    return next;
  };
  const run = {
    session,
    storage,
    result: exchange().finally(() => {
      if (running === run) running = undefined;
    }),
  };
  running = run;
  return inTime(run.result);
};

/**
 * Settles when no exchange is under way and the device holds the last one's pair.
 * Whoever restarts the app waits for it: the token that was sent has been used up.
 */
export const sessionKept = async () => {
  const storage = MobileAuthTokenStorage.getInstance();
  // The first reading also gives an exchange the time to begin.
  await storage.readStoredToken().catch(() => {});
  await running?.result.catch(() => {});
  await storage.readStoredToken().catch(() => {});
};
