import type { ComponentType } from 'react';
import type { ChatMessageKind } from '@/shared-frontend/chat/ChannelSnapshot';
import { isCallConductedMessage, isCallMissedMessage } from '@/shared-frontend/chat/messageKinds';
import { ChatCallEndedAdminMessage } from '../calls/ChatCallEndedAdminMessage';
import { PlainSystemMessage } from './PlainSystemMessage';
import type { SystemMessageProps } from './SystemMessageProps';

type Row = [isOfKind: (message: ChatMessageKind) => boolean, View: ComponentType<SystemMessageProps>];

/** The card of each kind of message that the marketplace posts; the first row that fits. */
const rows: readonly Row[] = [
  [isCallConductedMessage, ChatCallEndedAdminMessage],
  [isCallMissedMessage, ChatCallEndedAdminMessage],
];

export const getSystemMessageView = (message: ChatMessageKind): ComponentType<SystemMessageProps> =>
  rows.find(([isOfKind]) => isOfKind(message))?.[1] ?? PlainSystemMessage;
