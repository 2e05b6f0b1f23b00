import { type PropsWithChildren, useEffect } from 'react';
import { logger } from '@/services/logger/logger';
import { usePerson } from '@/services/session/person';
import { registerSignOutStep } from '@/services/session/signOutSteps';
import { useLogout } from '@/services/session/useLogout';
import { cleanupStreamChatDeviceOnLogout } from './cleanupStreamChatDeviceOnLogout';
import { getUsedStreamChatClient } from './getStreamChatClient';
import { useStreamChatClient } from './session/useStreamChatClient';
import { StreamChatContext } from './useStreamChatContext';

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

  useEffect(() => registerSignOutStep(() => cleanupStreamChatDeviceOnLogout(getUsedStreamChatClient())), []);

  return <StreamChatContext value={session}>{children}</StreamChatContext>;
};
