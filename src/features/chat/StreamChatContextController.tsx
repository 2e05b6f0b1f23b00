import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { logger } from '@/services/logger/logger';
import { onReturn } from '@/services/network/onReturn';
import { usePerson } from '@/services/session/person';
import { useLogout } from '@/services/session/useLogout';
import { useStreamChatUploadMiddleware } from './attachments/useStreamChatUploadMiddleware';
import { useConnectionInFront } from './session/useConnectionInFront';
import { useStreamChatClient } from './session/useStreamChatClient';
import { useChatKitAhead } from './useChatKitAhead';
import { StreamChatContext } from './useStreamChatContext';

/** The chat session of whoever is signed in. The same tree with and without one: no screen begins anew. */
export const StreamChatContextController = ({ children }: PropsWithChildren) => {
  const { id } = usePerson();
  const logout = useLogout();

  const session = useStreamChatClient({
    userId: id,
    onError: (error, { shouldLogoutUser }) => {
      logger.recordError(error, 'StreamChatContextControllerError');
      if (shouldLogoutUser) logout({ isByHand: false }).catch(() => {});
    },
  });

  useStreamChatUploadMiddleware(session.chatClient);
  useChatKitAhead(session.chatClient);
  useConnectionInFront(session.chatClient);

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
