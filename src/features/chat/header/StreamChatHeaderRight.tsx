import { View } from 'react-native';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { useIsChatCallsEnabled } from '../calls/useIsChatCallsEnabled';
import { useStreamVideoContext } from '../calls/useStreamVideoContext';
import { StreamChatMenuButton } from '../menu/StreamChatMenuButton';
import { useChannelSnapshot } from '../useChannelSnapshot';
import { useChatChannelContext } from '../useChatChannelContext';
import { StreamChatCallButtons } from './StreamChatCallButtons';

type Props = { memberId: string; canShowVideoCallTooltip: boolean };

/** What one can do with the other: call, and the menu. */
export const StreamChatHeaderRight = ({ memberId, canShowVideoCallTooltip }: Props) => {
  const { videoClient } = useStreamVideoContext();
  const calls = useIsChatCallsEnabled({
    channel: useChannelSnapshot(useChatChannelContext().channel),
    chatVideoCallsEnabled: useFeatureFlag(FeatureFlags.ChatVideoCallsEnabled),
    chatAudioCallsEnabled: useFeatureFlag(FeatureFlags.ChatAudioCallsEnabled),
  });
  return (
    <View className="flex-row items-center">
      {videoClient && <StreamChatCallButtons {...calls} canShowVideoCallTooltip={canShowVideoCallTooltip} />}
      <StreamChatMenuButton memberId={memberId} />
    </View>
  );
};
