import { useEffect, useEffectEvent } from 'react';
import { usePerson } from '@/services/session/person';
import { useAuth } from '@/services/session/useAuth';
import { getStreamChatClient } from './getStreamChatClient';
import { useStreamChatContext } from './useStreamChatContext';

/** Asks for the chat connection while the screen that uses it is there. */
export const useStreamChatClientInitiator = ({
  shouldInitializeClient,
}: {
  shouldInitializeClient: boolean;
}) => {
  const context = useStreamChatContext();
  const { isAuthorized } = useAuth();
  const { id } = usePerson();
  const isMissing = isAuthorized && !context.chatClient && shouldInitializeClient;

  const initialize = useEffectEvent(() => {
    // After a failure the person decides when to try again.
    if (!context.hasUserConnectionIssue) context.initializeChatClient(getStreamChatClient());
  });
  useEffect(() => {
    if (isMissing) initialize();
  }, [isMissing, id]);

  return context;
};
