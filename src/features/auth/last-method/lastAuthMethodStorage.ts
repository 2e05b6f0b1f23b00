import { keyValueStore } from '@/platform/keyValueStore';
import type { AuthMethod } from './AuthMethod';

const KEY = 'last-auth-method';

/** How someone last signed in on this device. A convenience: a failing store is no one's trouble. */
export const lastAuthMethodStorage = {
  setItem: (method: AuthMethod): Promise<void> => keyValueStore.setItem(KEY, method).catch(() => {}),
  getItem: async () => (await keyValueStore.getItem(KEY).catch(() => null)) as AuthMethod | null,
};
