/*
 * Holds the start in a phase until the update is settled, and tells the caller whether it is
 * finished or still updating. The effect asks whether an update is needed, syncs, and finishes on
 * success or on a failure while online. Offline an alert leads back into the same function with
 * one retry fewer, so the phase stays at updating until a retry succeeds or the person goes on.
 */
import { useEffect, useState } from 'react';
import { showAlert } from '@/platform/showAlert';
import { splashScreen } from '@/platform/splashScreen';
import { updates } from '@/platform/updates';
import { logger } from '@/services/logger/logger';
import { waitUntilOnline } from '@/services/network/waitForNetworkReport';
import { sessionKept } from '@/services/session/refreshSession';
import { t } from '@/translations/i18n';
import { isForegroundUpdateNeeded, isKnownUpToDate, updateCodePushUpdateData } from './codePushUpdateData';

const retries = 2;
const splashTimeLimit = 3000;

/** Updates the app before its first start in a new version. Offline it can go on without from the third failure on. */
export const useForegroundUpdate = () => {
  // Read once, at the first drawing. An answer that comes later has no effect here; the check in
  // the effect then finishes the phase.
  const [phase, setPhase] = useState<'checking' | 'updating' | 'finished'>(() =>
    isKnownUpToDate() ? 'finished' : 'checking',
  );

  useEffect(() => {
    let splashTimer: ReturnType<typeof setTimeout> | undefined;

    const finish = () => {
      clearTimeout(splashTimer);
      setPhase('finished');
    };

    const askToRetry = (retriesLeft: number) => {
      // After 0 this goes on to -1: both buttons stay, and further offline failures aren't
      // recorded.
      const retry = { text: t('codePush:forceUpdateErrorRetry'), onPress: () => update(retriesLeft - 1) };
      const goOn = { text: t('codePush:forceUpdateErrorContinue'), onPress: finish };
      showAlert(
        t('common:error'),
        t('codePush:forceUpdateErrorMessage'),
        retriesLeft > 0 ? [retry] : [retry, goOn],
      );
    };

    const update = async (retriesLeft: number) => {
      // Asked before every try, because leaving the app in the meantime ends the need, and a retry
      // then just finishes.
      if (!(await isForegroundUpdateNeeded())) {
        finish();
        return;
      }
      setPhase('updating');
      clearTimeout(splashTimer);
      // Each try gets its own 3 seconds before the splash screen is hidden; the timer of the try
      // before is cleared first.
      splashTimer = setTimeout(splashScreen.hide, splashTimeLimit);
      try {
        const settings = { installMode: 'immediate', mandatoryInstallMode: 'immediate' } as const;
        await updates.sync(settings, async () => {
          // Noted before the restart, since the lines after `sync` may not run once it happens;
          // the new start would then wait again.
          await updateCodePushUpdateData();
          await sessionKept();
        });
        // For a sync that ends without a restart. It needs no waiting or catching, as the write
        // records its own failure.
        updateCodePushUpdateData();
        finish();
      } catch (error) {
        // A service that refuses or is down is in nobody's hands: the next return to the app looks again.
        const isOnline = await waitUntilOnline();
        if (isOnline || retriesLeft === 0) logger.recordError(error, 'Foreground CodePush sync error');
        if (isOnline) finish();
        else askToRetry(retriesLeft);
      }
    };

    update(retries);
    return () => clearTimeout(splashTimer);
  }, []);

  return { isFinished: phase === 'finished', isUpdating: phase === 'updating' };
};
