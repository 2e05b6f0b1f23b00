import { type PropsWithChildren, useEffect } from 'react';
import { calls } from '@/platform/calls';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { registerSignOutStep } from '@/services/session/signOutSteps';
import { useStreamVideoClientInitiator } from './calls/useStreamVideoClientInitiator';
import { StreamVideoContext } from './useStreamVideoContext';

/** Lets whoever is signed in call and be called, where calls are switched on. */
export const StreamVideoContextController = ({ children }: PropsWithChildren) => {
  const isVideoEnabled = useFeatureFlag(FeatureFlags.ChatVideoCallsEnabled);
  const isAudioEnabled = useFeatureFlag(FeatureFlags.ChatAudioCallsEnabled);
  const videoClient = useStreamVideoClientInitiator({ enabled: isVideoEnabled || isAudioEnabled });

  useEffect(() => registerSignOutStep(calls.forgetDevice), []);

  return <StreamVideoContext value={{ videoClient }}>{children}</StreamVideoContext>;
};
