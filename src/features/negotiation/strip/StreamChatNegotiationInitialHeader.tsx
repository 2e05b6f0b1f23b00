/*
 * Shows the button that starts a negotiation, chosen by the user's role. Each role has its own
 * feature flag, and the whole row is left out when that flag is off or a marketer manages one of
 * the users.
 */
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { StreamChatNegotiationBuyerRequestButton } from '../buttons/StreamChatNegotiationBuyerRequestButton';
import { StreamChatNegotiationInviteToReserveButton } from '../buttons/StreamChatNegotiationInviteToReserveButton';
import type { HeaderProps } from './HeaderProps';
import { StripRow } from './StripRow';

/** Nothing is going on: the buyer may ask, the seller may invite. */
export const StreamChatNegotiationInitialHeader = (props: Omit<HeaderProps, 'translations'>) => {
  // Both flags are read whatever the role, since hooks can't be called conditionally.
  const canAsk = useFeatureFlag(FeatureFlags.ChatNegotiationRequestPurchase);
  const canInvite = useFeatureFlag(FeatureFlags.ChatNegotiationInviteToReserve);
  const { channel, currentUser } = props;
  const isOffered = currentUser.isSeller ? canInvite : canAsk;
  // Returns before `StripRow`, so that no empty row with its margins is left behind.
  if (channel.isAnyUserManagedByMarketer || !isOffered) return null;
  return (
    <StripRow>
      {currentUser.isSeller ? (
        <StreamChatNegotiationInviteToReserveButton {...props} />
      ) : (
        <StreamChatNegotiationBuyerRequestButton {...props} />
      )}
    </StripRow>
  );
};
