import type { CallClient } from '@/platform/Call';
import { logger } from '@/services/logger/logger';
import type { StreamChatCallProductSource } from '@/shared-common/enums/StreamChatCallProductSource';
import type { StreamChatCallType } from '@/shared-common/enums/StreamChatCallType';
import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';
import { callTypeToCallTypeNameMap } from '@/shared-frontend/chat/callTypeToCallTypeNameMap';
import { callButtonClickedAmplitudeEvent } from './calls/callEvents';
import { useChatChannelContext } from './useChatChannelContext';
import { useStreamVideoContext } from './useStreamVideoContext';

type Members = Record<string, { user_id?: string }>;

export const getChannelMemberIds = (members: Members = {}) =>
  Object.values(members).flatMap(({ user_id }) => (typeof user_id === 'string' ? [{ user_id }] : []));

type Conversation = ReturnType<typeof useChatChannelContext>;
type Press = { source: StreamChatCallProductSource; callType: StreamChatCallType };

const placeCall = async (
  { client, channel }: Conversation,
  { source, callType }: Press,
  videoClient?: CallClient,
) => {
  // The client doesn't know the fields that the marketplace writes.
  const data = channel.data as ChannelSnapshot['data'];
  if (data) {
    const isSeller = data.listing?.userId === client.userID;
    callButtonClickedAmplitudeEvent({ metadata: data, ostrellSource: source, isSeller, callType });
  }
  const ringingStartedAt = Date.now();
  await videoClient?.place({
    type: callTypeToCallTypeNameMap[callType],
    id: `${channel.id}_${ringingStartedAt}`,
    members: getChannelMemberIds(channel.state.members),
    custom: { channel_metadata: data, ringingStartedAt },
  });
};

/** Rings everybody in the conversation on whose screen it is used. */
export const useCreateCall = () => {
  const conversation = useChatChannelContext();
  const { videoClient } = useStreamVideoContext();

  const joinCallHandler = (source: StreamChatCallProductSource, callType: StreamChatCallType) =>
    placeCall(conversation, { source, callType }, videoClient).catch((error) =>
      logger.recordError(error, 'createCallError', { channelId: conversation.channel?.id, callType }),
    );
  return { joinCallHandler };
};
