import { type PropsWithChildren, useState } from 'react';
import { View } from 'react-native';
import { useToastsBelow } from '@/mobile-ui-library/toast/useToastsBelow';
import type { ChatChannel, ChatClient } from '@/platform/chatClient';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { getChannelMember } from '@/shared-frontend/chat/channelMembers';
import { FaultBoundary } from '../FaultBoundary';
import { useChannelSnapshot } from '../useChannelSnapshot';
import type { HeaderStripProps } from './HeaderStripProps';
import { headerStrips } from './headerStrips';
import { StreamChatHeaderLeft } from './StreamChatHeaderLeft';
import { StreamChatHeaderRight } from './StreamChatHeaderRight';

type Props = {
  channel: ChatChannel;
  client: ChatClient;
  canShowVideoCallTooltip: boolean;
  /** Leaves the room to the messages. The strips stay there, with what they have opened. */
  isFolded?: boolean;
};

const divided = 'border-border-secondary border-b';

const HeaderStrips = (props: HeaderStripProps) => {
  const flags = {
    [FeatureFlags.ChatNegotiationEnabled]: useFeatureFlag(FeatureFlags.ChatNegotiationEnabled),
    [FeatureFlags.ChatPayByPin]: useFeatureFlag(FeatureFlags.ChatPayByPin),
  };
  return headerStrips.map(({ Strip, flag }, index) =>
    flag === undefined || flags[flag] ? (
      <FaultBoundary key={index} part={`strip ${index} of ${props.channel.cid}`}>
        <Strip {...props} />
      </FaultBoundary>
    ) : null,
  );
};

/** Apart from what stands in it, which needn't be drawn again for its height. */
const MeasuredHeader = ({ children }: PropsWithChildren) => {
  const [height, setHeight] = useState(0);
  useToastsBelow(height);
  return (
    <View className="bg-surface-primary" onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {children}
    </View>
  );
};

export const StreamChatChannelHeader = ({
  channel,
  client,
  canShowVideoCallTooltip,
  isFolded = false,
}: Props) => {
  const snapshot = useChannelSnapshot(channel);
  const memberId = getChannelMember(snapshot, client)?.user?.id;
  return (
    <MeasuredHeader>
      {memberId !== undefined && (
        <View
          className={`min-h-[52px] flex-row items-center pr-200 pl-100 ${snapshot.data?.listing && !isFolded ? '' : divided}`}
        >
          <StreamChatHeaderLeft />
          <FaultBoundary part={`buttons of ${snapshot.cid}`}>
            <StreamChatHeaderRight memberId={memberId} canShowVideoCallTooltip={canShowVideoCallTooltip} />
          </FaultBoundary>
        </View>
      )}
      <View
        className={isFolded ? 'h-0 overflow-hidden' : divided}
        aria-hidden={isFolded}
        // Browsers would let Tab reach the buttons of the folded strips.
        {...{ inert: isFolded }}
      >
        <HeaderStrips channel={snapshot} currentUserId={client.userID} />
      </View>
    </MeasuredHeader>
  );
};
