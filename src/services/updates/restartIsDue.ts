import { incomingLinks } from '@/platform/incomingLinks';
import { notifications } from '@/platform/notifications';
import { pause } from '@/platform/pause';
import { sessionKept } from '@/services/session/refreshSession';
import { isRestartHeld } from './holdRestart';

const PACE = 5000;

/** Settles when a restart interrupts nobody, costs no session, and won't open once more what has opened the app. */
export const restartIsDue = async () => {
  do {
    while (isRestartHeld()) await pause(PACE);
    await sessionKept();
  } while (isRestartHeld());
  // The notifications kit keeps the last press until it is asked.
  await Promise.allSettled([incomingLinks.forgetInitial(), notifications.getInitial()]);
};
