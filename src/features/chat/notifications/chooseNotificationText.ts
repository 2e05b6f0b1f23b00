import {
  isBuyerApplicationMessage,
  isCallConductedMessage,
  isCallMissedMessage,
  isNegotiationMessage,
  isPetContextChangedMessage,
  isPetContextSetMessage,
  isViewingRequestMessage,
} from '@/shared-frontend/chat/messageKinds';
import type { Translate } from '@/translations/i18n';

/** Their words stand in `translations/en/pushNotification.json`. */
const systemTexts = [
  [isBuyerApplicationMessage, 'applicationPreview'],
  [isPetContextSetMessage, 'petContextSetPreviewWithoutName'],
  [isPetContextChangedMessage, 'petContextChangedPreviewGeneric'],
  [isCallConductedMessage, 'callConductedPreview'],
  [isCallMissedMessage, 'callMissedPreview'],
  [isNegotiationMessage, 'negotiationPreview'],
  [isViewingRequestMessage, 'viewingRequestPreview'],
] as const;

export type Message = { customType?: string; messagePreview?: string; t: Translate };

type Sender = { customType?: string; senderName?: string; t: Translate };

export const formatNotificationTitle = ({ customType, senderName, t }: Sender) => {
  if (customType) return t('pushNotification:chat.systemMessage.title');
  if (senderName) return t('pushNotification:chat.normalMessage.title', { userName: senderName });
  return t('pushNotification:chat.normalMessage.titleNoName');
};

/** What the marketplace itself says in a conversation. */
export const formatSystemNotificationMessage = ({ customType, t }: Message) => {
  const row = customType && systemTexts.find(([isOfKind]) => isOfKind({ custom_type: customType }));
  return row ? t(`pushNotification:chat.adminMessage.${row[1]}`) : undefined;
};

export const formatUserNotificationMessage = (message: Message) =>
  formatSystemNotificationMessage(message) ??
  (message.messagePreview || message.t('pushNotification:chat.body'));
