import { useCallProgress, useOneCall } from '@/platform/callViews';
import { StreamChatCallType } from '@/shared-common/enums/StreamChatCallType';
import { callTypeToCallTypeNameMap } from '@/shared-frontend/chat/callTypeToCallTypeNameMap';
import { readChannelData } from '@/shared-frontend/chat/readChannelData';
import { useStreamVideoContext } from './useStreamVideoContext';

/** The shown call as its events, its texts and its buttons need it. */
export const useCallFacts = () => {
  const call = useOneCall();
  const { custom, ...progress } = useCallProgress();
  const userId = useStreamVideoContext().videoClient?.userId;
  // Written by the app of whoever placed the call: see `useCreateCall`.
  const channelMetadata = readChannelData(custom.channel_metadata);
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
