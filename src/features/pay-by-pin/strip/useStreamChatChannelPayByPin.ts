/*
 * Joins the feature flag with the checks on a chat channel, so that a component gets the whole
 * offer from one call.
 */
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { getChannelPet } from '@/shared-frontend/chat/channelSubject';
import {
  getChatPayByPinPurchaseStatus,
  isPayByPinEnabledForChannel,
  isSellerEligibleForPayByPin,
  type PayByPinChannel,
} from './whenPayByPinIsOffered';

export const useStreamChatChannelPayByPin = (viewer: {
  channel?: PayByPinChannel;
  currentUserId?: string;
}) => {
  const isChatPayByPinEnabled = useFeatureFlag(FeatureFlags.ChatPayByPin);
  const { channel } = viewer;
  const listing = channel?.data?.listing;
  // While the channel is missing, the enabled, eligible and both purchase flags are all false, and
  // listing is undefined.
  return {
    isPayByPinEnabled: isPayByPinEnabledForChannel({ ...viewer, isChatPayByPinEnabled }),
    isSellerEligible: isSellerEligibleForPayByPin({ channel, sellerId: listing?.userId }),
    petId: getChannelPet(channel?.data)?.id,
    listing,
    purchaseStatus: getChatPayByPinPurchaseStatus(viewer),
  };
};
