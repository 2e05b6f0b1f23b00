import { useApolloClient } from '@apollo/client/react';
import { useLayoutEffect, useRef, useState } from 'react';
import type { ChatClient } from '@/platform/chatClient';
import { sessionEnded } from '@/services/session/endSession';
import { askForChatToken } from '../chatToken';
import { getStreamChatClient, getUsedStreamChatClient } from '../getStreamChatClient';
import { noChatSession, type StreamChatContextValue } from '../useStreamChatContext';
import { endChatConnection } from './chatConnection';
import { type Start, startChatSession } from './startChatSession';

type Options = { userId?: string; onError: Start['onError'] };
type Session = { userId?: string; chatClient?: ChatClient; hasUserConnectionIssue: boolean };

/** Connects the chat as this user when asked to, and ends that with the user. */
export const useStreamChatClient = ({ userId, onError }: Options): StreamChatContextValue => {
  const apollo = useApolloClient();
  const [session, setSession] = useState<Session>({ hasUserConnectionIssue: false });
  // Replaced with every user: a run that began for another one finds itself unwanted.
  const turn = useRef<object>(undefined);

  // Before the effects of the screens within, which may ask for the connection at once.
  useLayoutEffect(() => {
    if (!userId) return;
    turn.current = {};
    return () => {
      turn.current = undefined;
      setSession({ hasUserConnectionIssue: false });
      endChatConnection(getUsedStreamChatClient, sessionEnded());
    };
  }, [userId]);

  if (!userId) return noChatSession;

  const initializeChatClient: StreamChatContextValue['initializeChatClient'] = (client, token) => {
    const own = turn.current;
    return startChatSession({
      userId,
      client,
      token,
      fetchToken: () => askForChatToken(apollo),
      isWanted: () => own !== undefined && turn.current === own,
      onSettled: (chatClient) => setSession({ userId, chatClient, hasUserConnectionIssue: !chatClient }),
      onError,
    });
  };

  const own = session.userId === userId ? session : undefined;
  return {
    chatClient: own?.chatClient,
    hasUserConnectionIssue: own?.hasUserConnectionIssue ?? false,
    initializeChatClient,
    reconnectChatClient: async () => {
      setSession({ userId, hasUserConnectionIssue: false });
      await initializeChatClient(getStreamChatClient());
    },
  };
};
