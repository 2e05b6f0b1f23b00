import { type AuthToken, MobileAuthTokenStorage } from './MobileAuthTokenStorage';

/** Begins a session with a new token pair. Rejects when the device can't keep the pair. */
export const startSession = (pair: AuthToken): Promise<void> =>
  MobileAuthTokenStorage.getInstance().setAuthToken(pair);
