import { getRandomValues, randomUUID } from 'expo-crypto';

/** The phone's script engine has no `crypto`; kits that make ids and keys look for it there. */
export const provideRandomSource = () => {
  globalThis.crypto ??= { getRandomValues, randomUUID } as unknown as Crypto;
};
