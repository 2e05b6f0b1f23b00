import { StreamChatCallType } from '@/shared-common/enums/StreamChatCallType';
import type { Translate } from '@/shared-common/Translate';
import type { ChatMessageKind } from './ChannelSnapshot';
import { callTypeToCallTypeNameMap } from './callTypeToCallTypeNameMap';
import {
  findMessageMetaValueByKey,
  isBuyerApplicationMessage,
  isCallConductedMessage,
  isCallMissedMessage,
  isNegotiationMessage,
  isPetContextChangedMessage,
  isPetContextSetMessage,
  isViewingRequestMessage,
} from './messageKinds';

type Preview = (message: ChatMessageKind, translate: Translate) => string;

const formatPetContextSetMessage: Preview = (message, translate) => {
  const petName = findMessageMetaValueByKey(message, 'PetName');
  return petName
    ? translate('chat:adminMessage.petContextSetPreview', { petName })
    : translate('chat:adminMessage.petContextSetPreviewWithoutName');
};

const formatPetContextChangedMessage: Preview = (message, translate) => {
  const countedAs = (key: string) =>
    Number(findMessageMetaValueByKey(message, key) ?? 0) > 1 ? 'several' : 'one';
  const change = `${countedAs('PreviousNumberOfPets')} to ${countedAs('NumberOfPets')}` as const;
  const keys = {
    'several to one': 'chat:adminMessage.petContextChangedLitterToSinglePreview',
    'several to several': 'chat:adminMessage.petContextChangedLitterToMultiplePreview',
    'one to several': 'chat:adminMessage.petContextChangedSingleToMultiplePreview',
    'one to one': 'chat:adminMessage.petContextChangedSingleToSinglePreview',
  };
  return translate(keys[change]);
};

const getCallEndedMessagePreview =
  (ending: 'callConductedPreview' | 'callMissedPreview'): Preview =>
  (message, translate) => {
    const isAudio =
      findMessageMetaValueByKey(message, 'callType') === callTypeToCallTypeNameMap[StreamChatCallType.Audio];
    return translate(`chat:adminMessage.${isAudio ? 'audio' : 'video'}.${ending}`);
  };

const previews: readonly [isOfKind: (message: ChatMessageKind) => boolean, preview: Preview][] = [
  [isBuyerApplicationMessage, (_, translate) => translate('chat:adminMessage.applicationPreview')],
  [isPetContextSetMessage, formatPetContextSetMessage],
  [isPetContextChangedMessage, formatPetContextChangedMessage],
  [isCallConductedMessage, getCallEndedMessagePreview('callConductedPreview')],
  [isCallMissedMessage, getCallEndedMessagePreview('callMissedPreview')],
  [isNegotiationMessage, (_, translate) => translate('chat:adminMessage.negotiationPreview')],
  [isViewingRequestMessage, (_, translate) => translate('chat:adminMessage.viewingRequestPreview')],
];

/** One line that stands for the last message; `text` is that of an ordinary one. */
export const formatLatestMessage = (
  lastMessage: ChatMessageKind | null | undefined,
  text: string,
  translate: Translate,
): { message: string } => {
  const preview = lastMessage && previews.find(([isOfKind]) => isOfKind(lastMessage))?.[1];
  return { message: preview ? preview(lastMessage, translate) : text };
};
