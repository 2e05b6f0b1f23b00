import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { push } from '@/platform/push';
import { logger } from '@/services/logger/logger';
import { onReturn } from '@/services/network/onReturn';
import { usePerson } from '@/services/session/person';
import { registerSignOutStep } from '@/services/session/signOutSteps';
import { useLogout } from '@/services/session/useLogout';
import { useStreamChatUploadMiddleware } from './attachments/useStreamChatUploadMiddleware';
import { cleanupStreamChatDeviceOnLogout } from './cleanupStreamChatDeviceOnLogout';
import { getUsedStreamChatClient } from './getStreamChatClient';
import { useStreamChatClient } from './session/useStreamChatClient';
import { StreamChatContext } from './useStreamChatContext';

/** A device that the chat couldn't be told of changes its name instead: what is still sent to it gets lost. */
const endPushes = async () => {
  const isForgotten = await cleanupStreamChatDeviceOnLogout(getUsedStreamChatClient());
  if (!isForgotten) await push.deleteToken();
};

/** The chat session of whoever is signed in. The same tree with and without one: no screen begins anew. */
export const StreamChatContextController = ({ children }: PropsWithChildren) => {
  const { id } = usePerson();
  const logout = useLogout();

  const session = useStreamChatClient({
    userId: id,
    onError: (error, { shouldLogoutUser }) => {
      logger.recordError(error, 'StreamChatContextControllerError');
      if (shouldLogoutUser) logout().catch(() => {});
    },
  });

  useStreamChatUploadMiddleware(session.chatClient);

  useEffect(() => registerSignOutStep(endPushes), []);

  // The app may have been opened without a network, long before anybody looks at the chat.
  const { hasUserConnectionIssue } = session;
  const reconnect = useEffectEvent(() => {
    session.reconnectChatClient();
  });
  useEffect(
    () => (hasUserConnectionIssue ? onReturn(() => reconnect()) : undefined),
    [hasUserConnectionIssue],
  );

  return <StreamChatContext value={session}>{children}</StreamChatContext>;
};
