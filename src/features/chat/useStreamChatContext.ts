import { createContext, useContext } from 'react';
import type { ChatClient } from '@/platform/chatClient';
import { ContextError } from '@/shared-common/ContextError';

export type StreamChatContextValue = {
  /** Present from when it may be used: its requests wait for a connection that is being made. */
  chatClient?: ChatClient;
  hasUserConnectionIssue: boolean;
  initializeChatClient: (client: Promise<ChatClient>, token?: string) => Promise<void>;
  /** Tries again after a failed connection. */
  reconnectChatClient: () => Promise<void>;
};

/** What everybody reads while nobody is signed in. */
export const noChatSession: StreamChatContextValue = {
  hasUserConnectionIssue: false,
  initializeChatClient: async () => {},
  reconnectChatClient: async () => {},
};

export const StreamChatContext = createContext<StreamChatContextValue | undefined>(noChatSession);

export const useStreamChatContext = (): StreamChatContextValue => {
  const value = useContext(StreamChatContext);
  if (!value) throw new ContextError('useStreamChat must be used within a StreamChatProvider');
  return value;
};
