import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useOneAtATime } from '@/mobile-ui-library/useOneAtATime';
import { useIsInSight } from '@/navigation/useIsInSight';
import { askForCallPermissions } from '@/platform/callPermissions';
import { useChatContext } from '@/platform/chatKit';
import { logger } from '@/services/logger/logger';
import { isConnectionLost } from '@/services/network/isConnectionLost';
import type { StreamChatCallProductSource } from '@/shared-common/enums/StreamChatCallProductSource';
import type { StreamChatCallType } from '@/shared-common/enums/StreamChatCallType';
import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';
import { callTypeToCallTypeNameMap } from '@/shared-frontend/chat/callTypeToCallTypeNameMap';
import { isConversationClosed } from '@/shared-frontend/chat/isConversationClosed';
import { useChatChannelContext } from '../useChatChannelContext';
import { callButtonClickedAmplitudeEvent } from './callEvents';
import { useStreamVideoContext } from './useStreamVideoContext';

type Members = Record<string, { user_id?: string }>;

export const getChannelMemberIds = (members: Members = {}) =>
  Object.values(members).flatMap(({ user_id }) => (typeof user_id === 'string' ? [{ user_id }] : []));

type Press = { source: StreamChatCallProductSource; callType: StreamChatCallType };

/** Rings everybody in the conversation on whose screen it is used, for as long as is set at the call service. */
export const useCreateCall = () => {
  const { client, channel } = useChatChannelContext();
  const { isOnline } = useChatContext();
  const { videoClient } = useStreamVideoContext();
  const { errorNotification } = useNotification();
  const isInSight = useIsInSight();
  const run = useOneAtATime();

  const placeCall = async ({ source, callType }: Press) => {
    // The client doesn't know the fields that the marketplace writes.
    const data = channel.data as ChannelSnapshot['data'];
    if (data) {
      const isSeller = data.listing?.userId === client.userID;
      callButtonClickedAmplitudeEvent({ metadata: data, ostrellSource: source, isSeller, callType });
    }
    if (!videoClient) return;
    const type = callTypeToCallTypeNameMap[callType];
    await askForCallPermissions(type);
    // Nobody is told that they were blocked: only the conversation as it is now knows.
    await channel.watch();
    if (!isInSight() || isConversationClosed(channel)) return;
    const ringingStartedAt = Date.now();
    await videoClient.place({
      type,
      id: `${channel.id}_${ringingStartedAt}`,
      members: getChannelMemberIds(channel.state.members),
      custom: { channel_metadata: channel.data, ringingStartedAt },
    });
  };

  const joinCallHandler = (source: StreamChatCallProductSource, callType: StreamChatCallType) =>
    run(async () => {
      // Its requests would wait for the connection, and ring long after the press.
      if (isOnline === false) return errorNotification('common:connectionLost');
      await placeCall({ source, callType }).catch((error) => {
        logger.recordError(error, 'createCallError', { channelId: channel?.id, callType });
        if (isConnectionLost(error) && isInSight()) errorNotification('common:connectionLost');
      });
    });
  return { joinCallHandler };
};
