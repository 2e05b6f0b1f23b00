import { payments } from '@/platform/payments';
import { getApolloClient } from '../graphql/apolloClient';
import { logger } from '../logger/logger';
import { customerIOManager } from '../marketing-messages/CustomerIOManager';
import { MobileAuthTokenStorage } from './MobileAuthTokenStorage';
import { getSessionEndSteps } from './sessionEndSteps';
import { watchSession } from './watchSession';

const TIME_LIMIT = 5000;

let running: Promise<void> | undefined;

/** Settles when no session is being ended. Never rejects. */
export const sessionEnded = async () => {
  while (running) await running.catch(() => {});
};

/**
 * The one end of a session, whether the person or the server ended it. A call meanwhile gets that one.
 * Rejects with its first failure, after all is done.
 */
export const endSession = () => {
  running ??= runSessionEnd().finally(() => {
    running = undefined;
  });
  return running;
};

const runSessionEnd = async () => {
  const failures: unknown[] = [];
  const settle = async (job: () => unknown) => {
    try {
      await job();
    } catch (error) {
      failures.push(error);
    }
  };

  await atMost(
    TIME_LIMIT,
    Promise.all([
      // They use tokens of their own, and need their clients still connected.
      ...getSessionEndSteps().map(settle),
      settle(payments.resetPaymentSheetCustomer),
      settle(forgetTokens),
    ]),
  );
  customerIOManager.clearLastIdentifiedUserCache();
  await atMost(
    TIME_LIMIT,
    settle(() => customerIOManager.logoutUser()),
  );
  if (!failures.length) return;
  const [first, ...others] = failures;
  for (const other of others) logger.recordError(other, 'LogoutError');
  throw first;
};

/** Forgets the token pair and all that was loaded with it. Settles when the device has forgotten the pair too. */
const forgetTokens = async () => {
  const storage = MobileAuthTokenStorage.getInstance();
  const forgotten = storage.setAuthToken(undefined);
  const isStillOver = watchSession(storage);
  // At once: later it would cut off the queries of the signed-out screens.
  getApolloClient()?.clearStore();
  try {
    await forgotten;
  } catch {
    // What stays on the device would sign the user in at the next start, so a refusing store is asked twice.
    if (isStillOver()) await storage.reset();
  }
};

const atMost = (milliseconds: number, job: Promise<unknown>) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, milliseconds);
    job.then(() => {
      clearTimeout(timer);
      resolve();
    });
  });
