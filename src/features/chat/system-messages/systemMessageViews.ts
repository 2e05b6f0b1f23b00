import type { ComponentType } from 'react';
import { StreamChatBuyerApplicationMessage } from '@/features/buyer-application/StreamChatBuyerApplicationMessage';
import { StreamChatNegotiationSystemMessage } from '@/features/negotiation/StreamChatNegotiationSystemMessage';
import type { ChatMessageKind } from '@/shared-frontend/chat/ChannelSnapshot';
import {
  isBuyerApplicationMessage,
  isCallConductedMessage,
  isCallMissedMessage,
  isNegotiationMessage,
  isPetContextChangedMessage,
  isPetContextSetMessage,
} from '@/shared-frontend/chat/messageKinds';
import { ChatCallEndedAdminMessage } from '../calls/ChatCallEndedAdminMessage';
import { ChatPetContextChangedAdminMessage } from '../pet-context/ChatPetContextChangedAdminMessage';
import { ChatPetContextSetAdminMessage } from '../pet-context/ChatPetContextSetAdminMessage';
import { PlainSystemMessage } from './PlainSystemMessage';
import type { SystemMessageProps } from './SystemMessageProps';

type Row = [isOfKind: (message: ChatMessageKind) => boolean, View: ComponentType<SystemMessageProps>];

/** The card of each kind of message that the marketplace posts; the first row that fits. */
const rows: readonly Row[] = [
  [isCallConductedMessage, ChatCallEndedAdminMessage],
  [isCallMissedMessage, ChatCallEndedAdminMessage],
  [isNegotiationMessage, StreamChatNegotiationSystemMessage],
  [isBuyerApplicationMessage, StreamChatBuyerApplicationMessage],
  [isPetContextSetMessage, ChatPetContextSetAdminMessage],
  [isPetContextChangedMessage, ChatPetContextChangedAdminMessage],
];

export const getSystemMessageView = (message: ChatMessageKind): ComponentType<SystemMessageProps> =>
  rows.find(([isOfKind]) => isOfKind(message))?.[1] ?? PlainSystemMessage;
