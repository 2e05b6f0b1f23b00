import { ChatCallEndedMessageType } from '@/shared-common/enums/ChatCallEndedMessageType';
import { StreamChatSentMessageEnum } from '@/shared-common/enums/StreamChatSentMessageEnum';
import { ViewingRequestMessageType } from '@/shared-common/enums/ViewingRequestMessageType';
import { NegotiationStatus } from '@/shared-common/schema.generated';
import type { ChatMessage, ChatMessageKind, ChatMetaValue } from './ChannelSnapshot';

type Kind = Pick<ChatMessageKind, 'custom_type'>;

const isOneOf = (...types: readonly string[]) => {
  const known = new Set(types);
  return ({ custom_type }: Kind) => custom_type !== undefined && known.has(custom_type);
};

export const isNegotiationMessage = isOneOf(...Object.values(NegotiationStatus));
export const isBuyerApplicationMessage = isOneOf('BuyerApplicationSubmitted');
export const isPetContextSetMessage = isOneOf('PetContextSet');
export const isPetContextChangedMessage = isOneOf('PetContextChanged');
export const isCallConductedMessage = isOneOf(ChatCallEndedMessageType.CallConducted);
export const isCallMissedMessage = isOneOf(ChatCallEndedMessageType.CallMissed);
export const isViewingRequestMessage = isOneOf(...Object.values(ViewingRequestMessageType));

export const findMessageMetaValueByKey = (
  message: ChatMessageKind | null | undefined,
  key: string,
): ChatMetaValue | undefined => message?.sorted_metaarray?.find((entry) => entry.key === key)?.value;

export const getSentMessageType = (message: Pick<ChatMessage, 'attachments'>) =>
  message.attachments?.length ? StreamChatSentMessageEnum.Attachment : StreamChatSentMessageEnum.Text;
