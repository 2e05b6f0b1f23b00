import { incomingLinks } from '@/platform/incomingLinks';
import { pause } from '@/platform/pause';
import { sessionKept } from '@/services/session/refreshSession';
import { isRestartHeld } from './holdRestart';

const PACE = 5000;

/** Settles when a restart interrupts nobody, costs no session, and opens no old link once more. */
export const prepareRestart = async () => {
  do {
    while (isRestartHeld()) await pause(PACE);
    await sessionKept();
  } while (isRestartHeld());
  await incomingLinks.forgetOld().catch(() => {
    // To open it again is no reason to do without the update.
  });
};
