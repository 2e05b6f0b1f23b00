import { FeatureFlags } from './FeatureFlags';
import { flagStorageProvider } from './flagStorageProvider';
import type { FlagMap } from './UnleashFeatureStorage';

/** Where the flag client keeps its flags. */
const STORED = 'repo';

let reading: Promise<FlagMap> | undefined;
let flags: FlagMap | undefined;

const read = async () => {
  const stored = await flagStorageProvider.get(STORED);
  const on = Array.isArray(stored) ? stored.filter((flag) => flag?.enabled === true) : [];
  const names = new Set(on.map(({ name }) => name));
  flags = Object.fromEntries(
    Object.values(FeatureFlags).map((name) => [name, names.has(name) ? 'true' : 'false']),
  );
  return flags;
};

/** The flags as they were when the app last ran, for what can't wait until the flag client has started. */
export const readFlagsOfLastStart = () => {
  reading ??= read();
  return reading;
};

/** The same, once they have been read. */
export const getFlagsOfLastStart = () => flags;
