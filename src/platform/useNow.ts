import { useSyncExternalStore } from 'react';
import { appState } from './appState';

const MINUTE = 60 * 1000;

const listeners = new Set<() => void>();
let stop = () => {};

const tell = () => {
  for (const listener of [...listeners]) listener();
};

const start = () => {
  let timer: ReturnType<typeof setTimeout>;
  const waitForNextMinute = () => {
    timer = setTimeout(
      () => {
        tell();
        waitForNextMinute();
      },
      MINUTE - (Date.now() % MINUTE),
    );
  };
  waitForNextMinute();
  // Timers stand still while the app is away.
  const endWatch = appState.onChange((state) => state === 'active' && tell());
  return () => {
    clearTimeout(timer);
    endWatch();
  };
};

const subscribe = (listener: () => void) => {
  if (!listeners.size) stop = start();
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (!listeners.size) stop();
  };
};

/**
 * What depends on the time, true to the minute for as long as it is shown. Whoever reads the clock while drawing keeps
 * the first answer instead, since the React Compiler takes it for unchanged. `read` gives a plain value: only another
 * one redraws.
 */
export const useNow = <TValue extends string | number | boolean | null | undefined>(
  read: (now: number) => TValue,
): TValue => useSyncExternalStore(subscribe, () => read(Date.now()));

/** The device's own day, as its noon: from America to Asia the same day in UTC, where dates without a time begin. */
export const useToday = (): number => useNow((now) => new Date(now).setHours(12, 0, 0, 0));
