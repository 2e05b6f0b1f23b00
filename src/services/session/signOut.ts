import { payments } from '@/platform/payments';
import { logger } from '../logger/logger';
import { customerIOManager } from '../messaging/CustomerIOManager';
import { endSession } from './endSession';
import { MobileAuthTokenStorage } from './MobileAuthTokenStorage';
import { getSignOutSteps } from './signOutSteps';
import { watchSession } from './watchSession';

const TIME_LIMIT = 5000;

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
  const settle = async (job: () => unknown) => {
    try {
      await job();
    } catch (error) {
      failures.push(error);
    }
  };
  const settleAndRecord = (job: () => unknown) =>
    settle(async () => {
      try {
        await job();
      } catch (error) {
        logger.recordError(error, 'LogoutError');
        throw error;
      }
    });

  await atMost(
    TIME_LIMIT,
    Promise.all([
      // They use tokens of their own, and need their clients still connected.
      ...getSignOutSteps().map(settle),
      settleAndRecord(payments.resetPaymentSheetCustomer),
      settleAndRecord(forgetPair),
    ]),
  );
  customerIOManager.clearLastIdentifiedUserCache();
  await atMost(
    TIME_LIMIT,
    settle(() => customerIOManager.logoutUser()),
  );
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

/** Entries that stay on the device would sign the user in at the next start, so a refusing store is asked twice. */
const forgetPair = async () => {
  const storage = MobileAuthTokenStorage.getInstance();
  const forgotten = endSession(storage);
  const isStillOver = watchSession(storage);
  try {
    await forgotten;
  } catch {
    if (isStillOver()) await storage.setAuthToken(undefined);
  }
};
