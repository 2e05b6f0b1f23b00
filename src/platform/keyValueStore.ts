import AsyncStorage from '@react-native-async-storage/async-storage';

export type KeyValueStore = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
};

/** Small texts that outlive the process. Readable by whoever has the device: nothing secret. */
export const keyValueStore: KeyValueStore = AsyncStorage;
