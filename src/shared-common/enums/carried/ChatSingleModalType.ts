export const ChatSingleModalType = {
  DeleteConversation: 'Deleteconversation',
  BlockUser: 'Blockuser',
} as const;
export type ChatSingleModalType = (typeof ChatSingleModalType)[keyof typeof ChatSingleModalType];
