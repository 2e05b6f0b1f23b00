import type { PropsWithChildren } from 'react';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { useRegisterStreamChatDevice } from './device-registration/useRegisterStreamChatDevice';
import { useStreamChatContext } from './useStreamChatContext';

/** Lets the chat's messages reach this device while the app isn't open. */
export const StreamChatPushRegistration = ({ children }: PropsWithChildren) => {
  const { chatClient } = useStreamChatContext();
  const isEnabled = useFeatureFlag(FeatureFlags.ChatStreamNativePushEnabled);
  useRegisterStreamChatDevice({ chatClient, isEnabled });
  return children;
};
