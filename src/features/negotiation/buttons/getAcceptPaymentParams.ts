/*
 * Turns the negotiation's view model into the route params of the accept-payment form. Price,
 * deposit and member come from the channel, while category, type and the seller's verification
 * come from the listing. Who initiated isn't read from the model: the caller has to say it.
 */
import type { NegotiationInitiatedBy } from '@/shared-common/schema.generated';
import { getReservationKey } from '../model/getReservationKey';
import type { NegotiationViewModel } from '../model/useNegotiation';
import type { AcceptPaymentRouteParams } from '../negotiationParams';

export type AcceptPaymentSubject = Pick<
  NegotiationViewModel,
  'channel' | 'listing' | 'negotiation' | 'pet' | 'pets'
>;

/** What the price form starts from, whether the buyer asked or the seller invites. */
export const getAcceptPaymentParams = (
  { channel, listing, negotiation, pet, pets }: AcceptPaymentSubject,
  initiatedBy: NegotiationInitiatedBy,
): AcceptPaymentRouteParams => ({
  channelId: channel.channelId,
  reservation: getReservationKey({ negotiation, pets }),
  price: channel.price,
  deposit: channel.deposit,
  category: listing.category,
  listingType: listing.type,
  member: channel.member,
  isSellerKycConfirmed: listing.isSellerVerified,
  initiatedBy,
  pets,
  metadata: { channel, listing, negotiation, pet },
});
