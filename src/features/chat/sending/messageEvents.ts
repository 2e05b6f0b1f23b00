import { amplitude } from '@/services/analytics/amplitude';
import type { ChatChannelCustomData } from '@/shared-common/ChatChannelCustomData';
import { getTrackingChannelProperties } from '@/shared-frontend/chat/getTrackingChannelProperties';
import { getSentMessageType } from '@/shared-frontend/chat/messageKinds';

export type SentMessage = { text: string; attachments: readonly unknown[] };

const describe = (data: ChatChannelCustomData, message: SentMessage) => ({
  ...getTrackingChannelProperties(data),
  'Message Content Length': message.text.length,
  'Message Type': getSentMessageType(message),
});

type FirstMessage = { message: SentMessage; ostrellSource?: string; metadata: ChatChannelCustomData };

export const firstChatMessageSentAmplitudeEvent = ({ message, ostrellSource = '', metadata }: FirstMessage) =>
  amplitude.firstChatMessageSent({ ...describe(metadata, message), 'Product Source': ostrellSource });

export const sellerRespondedAmplitudeEvent = (data: ChatChannelCustomData, message: SentMessage) =>
  amplitude.sellerResponded(describe(data, message));
