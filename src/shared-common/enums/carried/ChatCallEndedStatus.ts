export const ChatCallEndedStatus = {
  Conducted: 'Conducted',
  Missed: 'Missed',
} as const;
export type ChatCallEndedStatus = (typeof ChatCallEndedStatus)[keyof typeof ChatCallEndedStatus];
