import type { PropsWithChildren } from 'react';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { useStreamVideoClientInitiator } from './calls/useStreamVideoClientInitiator';
import { StreamVideoContext } from './calls/useStreamVideoContext';

/** Lets whoever is signed in call and be called, where calls are switched on. */
export const StreamVideoContextController = ({ children }: PropsWithChildren) => {
  const isVideoEnabled = useFeatureFlag(FeatureFlags.ChatVideoCallsEnabled);
  const isAudioEnabled = useFeatureFlag(FeatureFlags.ChatAudioCallsEnabled);
  const videoClient = useStreamVideoClientInitiator({ enabled: isVideoEnabled || isAudioEnabled });

  return <StreamVideoContext value={{ videoClient }}>{children}</StreamVideoContext>;
};
