import { useContext } from 'react';
import { FeatureStorageContext } from './FeatureContextController';
import type { FeatureFlags } from './FeatureFlags';

/** Whether a flag is on. Off until the flags are loaded, so it may change while a screen is shown. */
export const useFeatureFlag = (name: FeatureFlags): boolean =>
  useContext(FeatureStorageContext)?.[name] === 'true';

/** Whether the flags of the last start have been read, so that what is asked now needn't be asked again. */
export const useFlagsKnown = () => useContext(FeatureStorageContext) !== undefined;
