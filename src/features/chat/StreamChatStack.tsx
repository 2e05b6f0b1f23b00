import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { useSignInRequired } from '@/navigation/useSignInRequired';
import { useAuth } from '@/services/session/useAuth';
import { ChatKitPart } from './ChatKitPart';
import { ChatConnectionError } from './session/ChatConnectionError';
import { StreamChatLoader } from './session/StreamChatLoader';
import { useStreamChatClientInitiator } from './useStreamChatClientInitiator';

/** The chat tab. Its ready-made views are large: they come while the connection is being made. */
export const StreamChatStack = () => {
  useSignInRequired();
  const { isAuthorized } = useAuth();
  const { chatClient, hasUserConnectionIssue, reconnectChatClient } = useStreamChatClientInitiator({
    shouldInitializeClient: true,
  });

  useEffect(() => {
    if (!isAuthorized) return;
    ChatKitPart.fetchPart().catch(() => {
      // Asked for again when it is drawn.
    });
  }, [isAuthorized]);

  // The kit takes a while to draw for the first time: people see first where they are.
  const canDrawKit = useDeferredValue(true, false);

  // The connection may have failed long ago, before anybody looked.
  const isFocused = useIsFocused();
  const tryAgain = useEffectEvent(() => {
    if (hasUserConnectionIssue) reconnectChatClient();
  });
  useLayoutEffect(() => {
    if (isFocused) tryAgain();
  }, [isFocused]);

  if (!isAuthorized) return null;
  if (hasUserConnectionIssue) return <ChatConnectionError />;
  if (!chatClient || !canDrawKit) return <StreamChatLoader />;
  return <ChatKitPart client={chatClient} />;
};
