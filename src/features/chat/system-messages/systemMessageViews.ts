import type { ComponentType } from 'react';
import type { ChatMessageKind } from '@/shared-frontend/chat/ChannelSnapshot';
import { PlainSystemMessage } from './PlainSystemMessage';
import type { SystemMessageProps } from './SystemMessageProps';

type Row = [isOfKind: (message: ChatMessageKind) => boolean, View: ComponentType<SystemMessageProps>];

/** The card of each kind of message that the marketplace posts; the first row that fits. */
const rows: readonly Row[] = [];

export const getSystemMessageView = (message: ChatMessageKind): ComponentType<SystemMessageProps> =>
  rows.find(([isOfKind]) => isOfKind(message))?.[1] ?? PlainSystemMessage;
