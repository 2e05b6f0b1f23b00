export const StreamChatMessageDeliveryStatus = {
  Delivered: 'Delivered',
  Read: 'Read',
  Sent: 'Sent',
  Sending: 'Sending',
} as const;
export type StreamChatMessageDeliveryStatus =
  (typeof StreamChatMessageDeliveryStatus)[keyof typeof StreamChatMessageDeliveryStatus];
