import { useCallProgress, useOneCall } from '@/platform/callViews';
import type { ChatChannelCustomData } from '@/shared-common/ChatChannelCustomData';
import { StreamChatCallType } from '@/shared-common/enums/StreamChatCallType';
import { callTypeToCallTypeNameMap } from '@/shared-frontend/chat/callTypeToCallTypeNameMap';
import { useStreamVideoContext } from './useStreamVideoContext';

/** The shown call as its events, its texts and its buttons need it. */
export const useCallFacts = () => {
  const call = useOneCall();
  const { custom, ...progress } = useCallProgress();
  const userId = useStreamVideoContext().videoClient?.userId;
  // Written by whoever placed the call: see `useCreateCall`.
  const channelMetadata = custom.channel_metadata as ChatChannelCustomData | undefined;
  const callerId = call?.creator?.id ?? '';
  const isAudio = call?.type === callTypeToCallTypeNameMap[StreamChatCallType.Audio];
  return {
    ...progress,
    call,
    userId,
    isCaller: callerId === userId,
    ringingStartedAt: typeof custom.ringingStartedAt === 'number' ? custom.ringingStartedAt : undefined,
    facts: {
      channelMetadata,
      callerId,
      isSeller: channelMetadata?.listing?.userId === userId,
      callType: isAudio ? StreamChatCallType.Audio : StreamChatCallType.Video,
    },
  };
};
