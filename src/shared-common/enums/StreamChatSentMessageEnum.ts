export const StreamChatSentMessageEnum = {
  Text: 'Text',
  Attachment: 'Attachment',
} as const;
export type StreamChatSentMessageEnum =
  (typeof StreamChatSentMessageEnum)[keyof typeof StreamChatSentMessageEnum];
