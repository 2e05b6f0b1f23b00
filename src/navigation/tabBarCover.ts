import { useSyncExternalStore } from 'react';

type Cover = { tab: string };

let covers: readonly Cover[] = [];
const listeners = new Set<() => void>();

const change = (next: readonly Cover[]) => {
  covers = next;
  for (const listener of [...listeners]) listener();
};

/**
 * Gives a screen of a tab the tab bar's room too, until the function that comes back is called. As an option of the
 * navigator it would have all tabs drawn again.
 */
export const coverTabBar = (tab: string) => {
  const cover = { tab };
  change([...covers, cover]);
  return () => change(covers.filter((one) => one !== cover));
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** Whether a screen of this tab wants the bar's room. */
export const useIsTabBarCovered = (tab?: string) =>
  useSyncExternalStore(subscribe, () => covers.some((one) => one.tab === tab));
