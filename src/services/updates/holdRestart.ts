import { appState } from '@/platform/appState';

/** In seconds. Whoever was away for longer wasn't just in the gallery or the bank's app. */
export const LONG_ABSENCE = 4 * 60 * 60;
const HANDOVER = 10_000;

let leftAt: number | undefined;
let handedOverAt = 0;
appState.onChange((state) => {
  const now = Date.now();
  if (state !== 'active') {
    leftAt ??= now;
    return;
  }
  if (leftAt !== undefined && now - leftAt < LONG_ABSENCE * 1000) handedOverAt = now + HANDOVER;
  leftAt = undefined;
});

/** A photo picked or taken outside the app gets to its place only a moment after the return. */
const isResultAwaited = () => leftAt !== undefined || Date.now() < handedOverAt;

const holds = new Set<{ isBusy: () => boolean }>();

/**
 * Puts the restart for an update off for as long as `isBusy` says so. Returns what ends that. Forms, inputs and dialogs
 * do it by themselves.
 */
export const holdRestart = (isBusy: () => boolean) => {
  // Two holders may hand in the same function.
  const hold = { isBusy };
  holds.add(hold);
  return () => {
    holds.delete(hold);
  };
};

export const isRestartHeld = () => isResultAwaited() || [...holds].some(({ isBusy }) => isBusy());
