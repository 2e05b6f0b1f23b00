import { pause } from '@/platform/pause';
import { sessionKept } from '@/services/session/refreshSession';

const PACE = 5000;

const holds = new Set<{ isBusy: () => boolean }>();

/** Puts the restart for an update off for as long as `isBusy` says so. Returns what ends that. */
export const holdRestart = (isBusy: () => boolean) => {
  // Two holders may hand in the same function.
  const hold = { isBusy };
  holds.add(hold);
  return () => {
    holds.delete(hold);
  };
};

export const isRestartHeld = () => [...holds].some(({ isBusy }) => isBusy());

/** Settles when a restart interrupts nobody and costs no session. */
export const restartIsDue = async () => {
  while (isRestartHeld()) await pause(PACE);
  await sessionKept();
};
