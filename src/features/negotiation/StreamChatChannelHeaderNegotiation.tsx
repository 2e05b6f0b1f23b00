import { LiveRegion } from '@/mobile-ui-library/LiveRegion';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';
import { marketplace } from '@/sites';
import { useIsPetPaymentAvailable } from './model/useIsPetPaymentAvailable';
import { NegotiationHeader } from './strip/NegotiationHeader';

type Props = { channel: ChannelSnapshot; currentUserId?: string };

/** Where the reservation stands, and what one may do about it. */
export const StreamChatChannelHeaderNegotiation = ({ channel, currentUserId }: Props) => {
  const isPayByPinInNegotiationsEnabled = useFeatureFlag(FeatureFlags.PayByPinInNegotiationsEnabled);
  const isPetPaymentAvailable = useIsPetPaymentAvailable({ channel, marketplace });
  if (!channel.data?.listing || !(isPetPaymentAvailable || isPayByPinInNegotiationsEnabled)) return null;
  return (
    <LiveRegion>
      <NegotiationHeader
        channel={channel}
        currentUserId={currentUserId}
        isPayByPinInNegotiationsEnabled={isPayByPinInNegotiationsEnabled}
      />
    </LiveRegion>
  );
};
