import * as SecureStore from 'expo-secure-store';
import type { KeyValueStore } from './keyValueStore';

/** Texts that outlive the process, encrypted by the system. */
export const credentialStore: KeyValueStore = {
  getItem: (key) => SecureStore.getItemAsync(key),
  setItem: (key, value) => SecureStore.setItemAsync(key, value),
  removeItem: (key) => SecureStore.deleteItemAsync(key),
};
