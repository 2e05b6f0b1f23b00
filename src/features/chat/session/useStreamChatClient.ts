import { useApolloClient } from '@apollo/client/react';
import { useLayoutEffect, useRef, useState } from 'react';
import { ChatError } from '@/features/contact/ChatError';
import type { ChatClient } from '@/platform/chatClient';
import { getGraphQLErrors } from '@/services/graphql/errors';
import { isCutOff } from '@/services/graphql/isCutOff';
import { GetStreamChatTokenDocument } from '../chat.generated';
import { getStreamChatClient, getUsedStreamChatClient } from '../getStreamChatClient';
import { noChatSession, type StreamChatContextValue } from '../useStreamChatContext';
import { connectChatUser, disconnectChatUser, endChatConnection } from './chatConnection';

export type ChatFailureDetails = { originalError?: unknown; shouldLogoutUser: boolean };

type Options = { userId?: string; onError: (error: ChatError, details: ChatFailureDetails) => void };
type Session = { userId?: string; chatClient?: ChatClient; hasUserConnectionIssue: boolean };

const messageOf = (failure: unknown) => (failure instanceof Error ? failure.message : String(failure));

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
      endChatConnection(getUsedStreamChatClient);
    };
  }, [userId]);

  if (!userId) return noChatSession;

  const fetchToken = async () => {
    const { data } = await apollo.query({
      query: GetStreamChatTokenDocument,
      variables: { input: {} },
      fetchPolicy: 'no-cache',
    });
    return data?.getAccessToken?.accessToken;
  };

  const initializeChatClient: StreamChatContextValue['initializeChatClient'] = async (wanted, givenToken) => {
    const own = turn.current;
    const isWanted = () => own !== undefined && turn.current === own;
    const fail = (error: ChatError, details: ChatFailureDetails) => {
      onError(error, details);
      if (!details.shouldLogoutUser) setSession({ userId, hasUserConnectionIssue: true });
    };

    let token = givenToken;
    try {
      token ??= (await fetchToken()) ?? undefined;
    } catch (originalError) {
      if (!isWanted() || isCutOff(originalError)) return;
      // Only the server's word ends a session: a request without an answer says nothing about it.
      const shouldLogoutUser = getGraphQLErrors(originalError).length > 0;
      fail(new ChatError('Failed to fetch access token for Stream Chat'), {
        originalError,
        shouldLogoutUser,
      });
      return;
    }
    if (!isWanted()) return;
    if (!token) {
      fail(new ChatError('Failed to fetch access token for Stream Chat'), { shouldLogoutUser: true });
      return;
    }

    try {
      const client = await wanted;
      const isConnected = await connectChatUser(client, { id: userId, token, isWanted });
      if (isWanted())
        setSession({
          userId,
          hasUserConnectionIssue: !isConnected,
          ...(isConnected && { chatClient: client }),
        });
    } catch (failure) {
      if (!isWanted()) return;
      setSession({ userId, hasUserConnectionIssue: false });
      const client = getUsedStreamChatClient();
      if (client) await disconnectChatUser(client).catch(() => {});
      if (isWanted()) fail(new ChatError(messageOf(failure)), { shouldLogoutUser: false });
    }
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
