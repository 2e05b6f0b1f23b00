import { readBuildRecord } from './buildRecord';
import type { KeyValueStore } from './keyValueStore';

const memory = new Map<string, string>();

// A browser has no protected store. Only a development build may outlive a reload.
const tab = () => (readBuildRecord().ENVIRONMENT === 'development' ? globalThis.sessionStorage : undefined);

export const credentialStore: KeyValueStore = {
  getItem: async (key) => tab()?.getItem(key) ?? memory.get(key) ?? null,
  setItem: async (key, value) => {
    const session = tab();
    if (session) session.setItem(key, value);
    else memory.set(key, value);
  },
  removeItem: async (key) => {
    tab()?.removeItem(key);
    memory.delete(key);
  },
};
