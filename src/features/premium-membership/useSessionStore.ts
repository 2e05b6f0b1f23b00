import { useSyncExternalStore } from 'react';
import type { SessionStore } from './SessionStore';

/** One key of a store: its value, what sets it, and whether it is there at all. */
export const useSessionStore = <TKey, TValue>(store: SessionStore<TKey, TValue>, key: TKey) => {
  const subscribe = (listener: () => void) => store.onAny(listener);
  const value = useSyncExternalStore(subscribe, () => store.get(key));
  const isPresent = useSyncExternalStore(subscribe, () => store.has(key));
  return [value, (next: TValue) => store.set(key, next), isPresent] as const;
};
