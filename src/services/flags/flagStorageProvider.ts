import AsyncStorage from '@react-native-async-storage/async-storage';
import type { FlagStorage } from '@/platform/flagClient';
import { logger } from '@/services/logger/logger';

const makeKey = (name: string) => `unleash:repository:${name}`;

/** Keeps the last flags on the device, so that a start without network has them. */
export const flagStorageProvider: FlagStorage = {
  save: async (name, data) => {
    try {
      await AsyncStorage.setItem(makeKey(name), JSON.stringify(data));
    } catch (error) {
      logger.recordError(error, 'UnleashStorageProviderSaveError');
    }
  },
  get: async (name) => {
    try {
      const stored = await AsyncStorage.getItem(makeKey(name));
      return stored === null ? undefined : JSON.parse(stored);
    } catch (error) {
      logger.recordError(error, 'UnleashStorageProviderGetError');
      return undefined;
    }
  },
};
