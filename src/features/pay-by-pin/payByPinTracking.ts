/*
 * Builds the tracking properties of a reservation from its advert, and names where the reservation
 * began.
 */
import type { ReservationAdvertProperties } from '@/services/analytics/TrackingPlanEvents';
import { getTrackingAdvertProperties } from '@/shared-frontend/tracking/getTrackingAdvertProperties';
import type { ReserveListing } from './payByPinRoutes';

type PetPaymentSource = 'In chat' | 'Reserve Button';

/** Where a reservation began. */
export const getPetPaymentSource = (chatConversationId?: string): PetPaymentSource =>
  chatConversationId ? 'In chat' : 'Reserve Button';

export const getAdvertPropsForTracking = (listing?: ReserveListing | null): ReservationAdvertProperties => {
  const { 'Pet ID': _petId, 'Ad Pet Sex': _sex, ...advert } = getTrackingAdvertProperties(listing);
  // A missing count is taken as 0. 2 males and 3 females give 5; a sum of 0 spreads nothing, so
  // the event has no count at all.
  const count = (advert['Male Pets Count'] ?? 0) + (advert['Female Pets Count'] ?? 0);
  return { ...advert, ...(count && { 'Ad Items Count': count }) };
};
