export const StreamChatChannelTab = {
  All: 'all',
  Payments: 'payments',
} as const;
export type StreamChatChannelTab = (typeof StreamChatChannelTab)[keyof typeof StreamChatChannelTab];
