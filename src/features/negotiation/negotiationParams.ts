import type { NegotiationTrackingMetadata } from '@/features/payments/NegotiationTrackingMetadata';
import type { NegotiationInitiatedBy } from '@/shared-common/schema.generated';
import type { NegotiationViewPet } from './model/useNegotiation';

/** What a window over the conversation was opened for. */
export type OpenedFor = {
  channelId?: string;
  /** Of `getReservationKey`. */
  reservation: string;
  /** Where the window depends on it. */
  isSellerKycConfirmed?: boolean;
  /** Set by the conversation when the reservation has moved on. */
  isOutdated?: boolean;
};

/** What the screens over the conversation are opened with. `metadata` is for analytics alone. */
export type BuyerRequestRouteParams = OpenedFor & {
  numberOfPets: number;
  metadata: NegotiationTrackingMetadata;
};

export type WithdrawRequestRouteParams = BuyerRequestRouteParams & { petName?: string };

export type DeclineRequestRouteParams = OpenedFor & {
  numberOfPets: number;
  showBenefitsForSeller: boolean;
};

export type InviteToReserveNonKycRouteParams = OpenedFor & { channelId: string };

/** Amounts in whole units. */
export type AcceptPaymentRouteParams = OpenedFor & {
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
