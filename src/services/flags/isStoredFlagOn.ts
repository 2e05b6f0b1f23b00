import type { FeatureFlags } from './FeatureFlags';
import { flagStorageProvider } from './flagStorageProvider';

/** Where the flag client keeps its flags. */
const STORED = 'repo';

/** What a flag was when the app last ran, for what can't wait until the flag client has started. */
export const isStoredFlagOn = async (name: FeatureFlags) => {
  const flags = await flagStorageProvider.get(STORED);
  return Array.isArray(flags) && flags.some((flag) => flag?.name === name && flag.enabled === true);
};
