export const StreamChatCallProductSource = {
  Header: 'channelHeader',
  Callback: 'callbackButton',
  TooltipCallNow: 'tooltipCallNow',
} as const;
export type StreamChatCallProductSource =
  (typeof StreamChatCallProductSource)[keyof typeof StreamChatCallProductSource];
