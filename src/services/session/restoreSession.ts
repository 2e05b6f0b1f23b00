import { logger } from '../logger/logger';
import { MobileAuthTokenStorage } from './MobileAuthTokenStorage';
import { refreshSession } from './refreshSession';
import { SessionEndedError } from './sessionErrors';

let running: Promise<void> | undefined;
let isExchanging = false;
const listeners = new Set<() => void>();

const setExchanging = (value: boolean) => {
  isExchanging = value;
  for (const listener of listeners) listener();
};

/** Whether the stored token is being exchanged, for those who show it. */
export const restoreProgress = {
  isExchanging: () => isExchanging,
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};

/** Signs the user in with what the device has kept. One run at a time, never rejects. */
export const restoreSession = ({ isShown = true } = {}) => {
  running ??= restore(isShown).finally(() => {
    running = undefined;
  });
  return running;
};

const restore = async (isShown: boolean) => {
  const storage = MobileAuthTokenStorage.getInstance();
  // Whoever has signed out stays so, also where the device couldn't forget them.
  const isUntouched = () => storage.sessionNumber === 0;
  if (!isUntouched()) return;
  try {
    const stored = await storage.readStoredToken();
    if (!stored || !isUntouched()) return;
    setExchanging(isShown);
    const followed = nextUpdate(storage);
    await refreshSession({ stored });
    // Until the auth state knows, whoever is shown the app would still be taken for signed out.
    await followed;
  } catch (error) {
    // Whoever signed in meanwhile has a session already.
    if (!(error instanceof SessionEndedError)) logger.recordError(error, 'RefreshTokenOnAppStartError');
  } finally {
    if (isExchanging) setExchanging(false);
  }
};

const nextUpdate = (storage: MobileAuthTokenStorage) =>
  new Promise<void>((resolve) => {
    const listener = storage.addUpdateEventListener(() => {
      storage.removeUpdateEventListener(listener);
      resolve();
    });
  });
