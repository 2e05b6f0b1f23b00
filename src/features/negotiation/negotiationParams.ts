import type { NegotiationTrackingMetadata } from '@/features/payments/NegotiationTrackingMetadata';
import type { NegotiationInitiatedBy } from '@/shared-common/schema.generated';
import type { NegotiationViewPet } from './model/useNegotiation';

/** What the screens over the conversation are opened with. `metadata` is for analytics alone. */
export type BuyerRequestRouteParams = {
  channelId?: string;
  numberOfPets: number;
  metadata: NegotiationTrackingMetadata;
};

export type WithdrawRequestRouteParams = BuyerRequestRouteParams & { petName?: string };

export type DeclineRequestRouteParams = {
  channelId?: string;
  numberOfPets: number;
  showBenefitsForSeller: boolean;
};

export type InviteToReserveNonKycRouteParams = { channelId: string };

/** Amounts in whole units. */
export type AcceptPaymentRouteParams = {
  channelId?: string;
  price: number;
  deposit: number;
  category?: string;
  listingType?: string;
  member: string;
  isSellerKycConfirmed: boolean;
  initiatedBy: NegotiationInitiatedBy;
  pets: NegotiationViewPet[];
  metadata: NegotiationTrackingMetadata;
};
