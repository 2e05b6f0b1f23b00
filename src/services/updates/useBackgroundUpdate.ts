import { useEffect } from 'react';
import { appState } from '@/platform/appState';
import { updates } from '@/platform/updates';
import { logger } from '@/services/logger/logger';
import { isForegroundUpdateNeeded, updateCodePushUpdateData } from './codePushUpdateData';
import { isRestartHeld, LONG_ABSENCE } from './holdRestart';
import { prepareRestart } from './prepareRestart';

const pause = 60_000;
const shareOfRecordedFailures = 0.05;
const settings = {
  installMode: 'onNextResume',
  mandatoryInstallMode: 'immediate',
  minimumBackgroundDuration: LONG_ABSENCE,
  // Else it would come as soon as they are done, in the middle of what they do next.
  mayRestart: () => !isRestartHeld(),
} as const;

/**
 * Looks for updates at the start and at every return to the app, at most once a minute. To close the payment sheet or the
 * camera is such a return.
 */
export const useBackgroundUpdate = () => {
  useEffect(() => {
    let lastCheck = 0;

    const check = async (state: string) => {
      if (state !== 'active' || (await isForegroundUpdateNeeded())) return;
      await updateCodePushUpdateData();
      if (Date.now() - lastCheck < pause) return;
      lastCheck = Date.now();
      try {
        await updates.sync(settings, prepareRestart);
      } catch (error) {
        if (Math.random() < shareOfRecordedFailures) {
          logger.recordError(error, 'Background CodePush sync error');
        }
      }
    };

    check(appState.current());
    return appState.onChange(check);
  }, []);
};
