export const StreamChatCallType = {
  Video: 'Video',
  Audio: 'Audio',
} as const;
export type StreamChatCallType = (typeof StreamChatCallType)[keyof typeof StreamChatCallType];
