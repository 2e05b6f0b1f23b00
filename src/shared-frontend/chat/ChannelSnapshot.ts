import type { ChatChannelCustomData } from '@/shared-common/ChatChannelCustomData';

export type ChatMemberUser = {
  id: string;
  name?: string;
  image?: string;
  online?: boolean;
  idVerified?: boolean;
  buyerVasMembership?: unknown;
  kycVerified?: boolean;
  isPayByPinEligible?: boolean;
  marketerId?: string;
};

/** `shadow_banned`: blocked in this conversation. */
export type ChatMember = { user?: ChatMemberUser | null; user_id?: string; shadow_banned?: boolean };

type Plain = boolean | number | string;
export type ChatMetaValue = Plain | readonly Plain[];

/** What tells the kind of a message and what it is about. */
export type ChatMessageKind = {
  custom_type?: string;
  sorted_metaarray?: readonly { key: string; value?: ChatMetaValue }[];
};

export type ChatMessage = ChatMessageKind & {
  id: string;
  type?: string;
  text?: string;
  user?: { id: string } | null;
  attachments?: readonly unknown[];
  created_at?: Date | string;
  status?: string;
};

/**
 * A conversation as it is now. The chat client changes its own channel in place, so compiled components would
 * keep the first result of anything that reads it directly.
 */
export type ChannelSnapshot = {
  id?: string;
  cid: string;
  data?: ChatChannelCustomData;
  state: {
    members: Record<string, ChatMember>;
    /** Those loaded around what is shown, not the whole history: after a jump to an old one, only its neighbours. */
    messages: readonly ChatMessage[];
    lastMessage?: ChatMessage;
    read: Record<string, { last_read_message_id?: string }>;
    last_message_at?: Date | null;
  };
  unreadCount: number;
};
