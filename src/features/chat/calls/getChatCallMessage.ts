import { StreamChatCallType } from '@/shared-common/enums/StreamChatCallType';
import type { ChatMessageKind } from '@/shared-frontend/chat/ChannelSnapshot';
import { callTypeToCallTypeNameMap } from '@/shared-frontend/chat/callTypeToCallTypeNameMap';
import { findMessageMetaValueByKey, isCallMissedMessage } from '@/shared-frontend/chat/messageKinds';
import { formatCallDuration } from './formatCallDuration';

type Options = { currentUserId?: string; message: ChatMessageKind };

/** What a call that has ended looks like to the one who reads of it. */
export const getChatCallMessage = ({ currentUserId, message }: Options) => {
  const read = (key: string) => findMessageMetaValueByKey(message, key);
  const isInitiator = read('initiatorId') === currentUserId;
  const duration = read('duration');
  return {
    isInitiator,
    isReceiver: read('receiverId') === currentUserId,
    callDuration: typeof duration === 'number' && duration > 0 ? formatCallDuration(duration) : undefined,
    missedCallText: isCallMissedMessage(message)
      ? `chat:adminMessage.${isInitiator ? 'callNotAnsweredSubtitle' : 'callMissedSubtitle'}`
      : undefined,
    isAudioCall: read('callType') === callTypeToCallTypeNameMap[StreamChatCallType.Audio],
  };
};
