import type { ChatClient } from '@/platform/chatClient';

/** The open conversation's view draws what an event tells of, and nothing that has merely changed in the client. */
export const redrawConversation = (client: ChatClient, cid: string) =>
  client.dispatchEvent({ type: 'message.updated', cid });
