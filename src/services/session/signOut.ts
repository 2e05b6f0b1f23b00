import { payments } from '@/platform/payments';
import { logger } from '../logger/logger';
import { customerIOManager } from '../messaging/CustomerIOManager';
import { endSession } from './endSession';
import { MobileAuthTokenStorage } from './MobileAuthTokenStorage';
import { getSignOutSteps } from './signOutSteps';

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
      settleAndRecord(() => endSession(MobileAuthTokenStorage.getInstance())),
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
