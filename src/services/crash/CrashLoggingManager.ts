import { useEffect } from 'react';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { toggleCrashLogging } from './crashLogging';

/** Lets a flag end crash reporting while the app runs. */
export const CrashLoggingManager = () => {
  const isDisabled = useFeatureFlag(FeatureFlags.SentryDisabled);
  useEffect(() => toggleCrashLogging(isDisabled), [isDisabled]);
  return null;
};
