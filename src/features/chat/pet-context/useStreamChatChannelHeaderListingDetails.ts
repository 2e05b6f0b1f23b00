import { useState } from 'react';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { ListingStatus } from '@/shared-common/schema.generated';
import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';
import {
  getChannelPet,
  getChannelPets,
  hasMultiplePetsInListing,
  hasOngoingNegotiation,
} from '@/shared-frontend/chat/channelSubject';
import { chatLitterOverviewViewedAmplitudeEvent } from './litter-overview/litterOverviewEvents';

type Options = { channel: ChannelSnapshot; currentUserId?: string };

/** What a conversation is about, and whether its pets can be looked through. */
export const useStreamChatChannelHeaderListingDetails = ({ channel, currentUserId }: Options) => {
  const isPetContextModalEnabled = useFeatureFlag(FeatureFlags.PetContextModalEnabled);
  const [isLitterOverviewVisible, setIsLitterOverviewVisible] = useState(false);
  const { id: channelId, data } = channel;
  const listing = data?.listing;
  const isListingActive = listing?.status === ListingStatus.Active;

  return {
    channel,
    listing,
    channelId,
    currentUserId,
    withPetContext: Boolean(getChannelPet(data)),
    pets: getChannelPets(data),
    isListingActive,
    isListingBlocked: listing?.status === ListingStatus.Blocked,
    canOpenLitterOverview: Boolean(
      isListingActive &&
        isPetContextModalEnabled &&
        hasMultiplePetsInListing(listing) &&
        channelId &&
        currentUserId &&
        listing?.slug,
    ),
    isNegotiationInProgress: hasOngoingNegotiation(channel),
    hasPaidByPin: Boolean(currentUserId) && data?.payByPinPurchasedByUserId === currentUserId,
    isLitterOverviewVisible,
    openLitterOverview: () => {
      if (channelId) {
        chatLitterOverviewViewedAmplitudeEvent({ channelId, isSeller: listing?.userId === currentUserId });
      }
      setIsLitterOverviewVisible(true);
    },
    closeLitterOverview: () => setIsLitterOverviewVisible(false),
  };
};
