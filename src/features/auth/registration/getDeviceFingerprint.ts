import { takeDeviceFingerprint } from '@/platform/deviceFingerprint';
import { makeRandomId } from '@/platform/makeRandomId';
import { logger } from '@/services/logger/logger';

let sessionId: string | undefined;

/** The device, as the fraud check of a registration sees it. Nothing when it can't be read. */
export const getDeviceFingerprint = async () => {
  try {
    sessionId ??= makeRandomId();
    return await takeDeviceFingerprint(sessionId);
  } catch (error) {
    logger.recordError(error, 'getDeviceFingerprint');
  }
};
