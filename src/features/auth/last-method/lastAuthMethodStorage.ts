import { keyValueStore } from '@/platform/keyValueStore';

export const AuthMethod = { Email: 'email', Google: 'google', Facebook: 'facebook', Apple: 'apple' } as const;
export type AuthMethod = (typeof AuthMethod)[keyof typeof AuthMethod];

const KEY = 'last-auth-method';

/** How someone last signed in on this device. A convenience: a failing store is no one's trouble. */
export const lastAuthMethodStorage = {
  setItem: (method: AuthMethod): Promise<void> => keyValueStore.setItem(KEY, method).catch(() => {}),
  getItem: async () => (await keyValueStore.getItem(KEY).catch(() => null)) as AuthMethod | null,
};
