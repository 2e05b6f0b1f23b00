import { calls } from '@/platform/calls';
import { notifications } from '@/platform/notifications';
import { retirePushToken } from '@/services/push/pushToken';
import { registerSessionEndStep } from '@/services/session/sessionEndSteps';
import { cleanupStreamChatDeviceOnLogout } from './cleanupStreamChatDeviceOnLogout';
import { getUsedStreamChatClient } from './getStreamChatClient';

/** A chat that can't be told to forget this device sends to a token that is no more. */
const endChatPushes = async () => {
  const isForgotten = await cleanupStreamChatDeviceOnLogout(getUsedStreamChatClient());
  if (!isForgotten) await retirePushToken();
};

/**
 * What goes with a session, beside the chat's connection, which `useStreamChatClient` ends. For the life of this run: a
 * session can end before any screen is there.
 */
export const addChatSignOutSteps = () => {
  registerSessionEndStep(endChatPushes);
  registerSessionEndStep(calls.forgetDevice);
  registerSessionEndStep(notifications.removeShown);
};
