import type { FeatureFlags } from './FeatureFlags';

/** Whether a flag is on. Off until the flags are loaded. */
export const useFeatureFlag = (_name: FeatureFlags): boolean => false;
