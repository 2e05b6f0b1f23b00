export const ChatCallEndedMessageType = {
  CallConducted: 'CallConducted',
  CallMissed: 'CallMissed',
} as const;
export type ChatCallEndedMessageType =
  (typeof ChatCallEndedMessageType)[keyof typeof ChatCallEndedMessageType];
