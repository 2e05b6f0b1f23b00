import type { WebSocket } from 'ws';
import type { ChatChannelCustomData } from '@/shared-common/ChatChannelCustomData';

/** Times are milliseconds. */
export type ChatMember = {
  joinedAt: number;
  lastRead: number;
  shadowBanned?: boolean;
  /** Out of the inbox until the next message. */
  isHidden?: boolean;
  /** What is older was deleted for this member. */
  clearedAt?: number;
};

export type ChatMessage = {
  id: string;
  /** `system` is nobody's: it stands for the marketplace. */
  userId: string;
  text: string;
  createdAt: number;
  updatedAt: number;
  attachments: object[];
  reactions: { type: string; userId: string; createdAt: number }[];
  quotedId?: string;
  isDeleted?: boolean;
  /** Written by a blocked member: nobody else sees it. */
  isForAuthorOnly?: boolean;
  customType?: string;
  meta?: { key: string; value: unknown }[];
  /** Whatever else the writer's app has put in: the hosted chat keeps it unread. */
  fields?: object;
};

export type Conversation = {
  id: string;
  createdAt: number;
  updatedAt: number;
  data: ChatChannelCustomData;
  members: Map<string, ChatMember>;
  messages: ChatMessage[];
};

export type ChatDevice = { id: string; push_provider: string; push_provider_name?: string };

/** An app that is connected, under the address by which it reaches this machine. */
export type ChatConnection = {
  id: string;
  userId: string;
  origin: string;
  socket: WebSocket;
  watched: Set<string>;
};

export type Chat = {
  conversations: Map<string, Conversation>;
  /** By user. */
  devices: Map<string, ChatDevice[]>;
  connections: Set<ChatConnection>;
  refusesConnections: boolean;
  /** How long the tokens hold that are given from now on. */
  tokenSeconds: number;
};

export const emptyChat = (): Chat => ({
  conversations: new Map(),
  devices: new Map(),
  connections: new Set(),
  refusesConnections: false,
  tokenSeconds: 3600,
});
