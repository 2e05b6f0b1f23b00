export const ChatConversationCustomTypes = {
  Direct: 'Direct',
  Listing: 'Listing',
  Official: 'Official',
} as const;
export type ChatConversationCustomTypes =
  (typeof ChatConversationCustomTypes)[keyof typeof ChatConversationCustomTypes];
