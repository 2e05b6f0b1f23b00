import { logger } from '../logger/logger';
import { endSession } from './endSession';
import { MobileAuthTokenStorage } from './MobileAuthTokenStorage';
import { getSignOutSteps } from './signOutSteps';

const STEPS_TIME_LIMIT = 5000;

let running: Promise<void> | undefined;

/** Settles when no sign-out runs. Never rejects. */
export const signOutEnded = async () => {
  while (running) await running.catch(() => {});
};

/** Ends the session in a fixed order. A call during a sign-out gets that one. Rejects with its first failure. */
export const signOut = (onSignedOut: () => void) => {
  running ??= runSignOut(onSignedOut).finally(() => {
    running = undefined;
  });
  return running;
};

const runSignOut = async (onSignedOut: () => void) => {
  const failures: unknown[] = [];
  const settle = (job: Promise<unknown>) =>
    job.catch((error) => {
      failures.push(error);
    });

  // They use tokens of their own, and need their clients still connected.
  const steps = Promise.all(getSignOutSteps().map((step) => settle(step())));
  const forgotten = settle(forgetPair());

  await atMost(STEPS_TIME_LIMIT, steps);
  await forgotten;
  onSignedOut();
  if (failures.length) throw failures[0];
};

const atMost = (milliseconds: number, job: Promise<unknown>) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, milliseconds);
    job.then(() => {
      clearTimeout(timer);
      resolve();
    });
  });

/** Entries that stay on the device would sign the user in at the next start. */
const forgetPair = async () => {
  const storage = MobileAuthTokenStorage.getInstance();
  const { sessionNumber } = storage;
  try {
    await endSession(storage);
  } catch (error) {
    logger.recordError(error, 'LogoutError');
    if (storage.sessionNumber === sessionNumber + 1) await storage.setAuthToken(undefined);
  }
};
