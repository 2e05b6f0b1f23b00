import { useEffect } from 'react';
import { pause } from '@/platform/pause';
import { startIsOver } from '@/platform/startIsOver';
import { logger } from '@/services/logger/logger';
import { ensureInitStripe, type PaymentType } from './ensureInitStripe';

const retryDelay = 3000;

const initWithRetry = async (type: PaymentType) => {
  await startIsOver();
  try {
    await ensureInitStripe(type);
  } catch {
    await pause(retryDelay);
    await ensureInitStripe(type);
  }
};

/** Starts the payment kit soon after the app, so that the first payment needn't wait for it. */
export const useStripeInit = (type: PaymentType) => {
  useEffect(() => {
    initWithRetry(type).catch((error) => logger.recordError(error, '[ZozAredidez] useStripeInit'));
  }, [type]);
};
