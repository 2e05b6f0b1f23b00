import { MobileAuthTokenStorage } from './MobileAuthTokenStorage';

/** Call it before waiting for an answer: it gives the check whether the session of that moment still runs. */
export const watchSession = (
  storage: Pick<MobileAuthTokenStorage, 'sessionNumber'> = MobileAuthTokenStorage.getInstance(),
) => {
  const { sessionNumber } = storage;
  return () => storage.sessionNumber === sessionNumber;
};
