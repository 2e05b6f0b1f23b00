import type { LocationRecord } from '@/services/places/LocationRecord';
import type { PetPaymentPaymentType } from '@/shared-common/schema.generated';
import type { getTrackingAdvertProperties } from '@/shared-frontend/tracking/getTrackingAdvertProperties';

// The order counts: the stack registers its screens in it, and starts on the first one.
export const PAY_BY_PIN_ROUTE = {
  ReservePetModal: 'ReservePetModal',
  PayByPinContactDetails: 'PayByPinContactDetails',
  PayByPinLocationSearch: 'PayByPinLocationSearch',
  PayByPinCheckout: 'PayByPinCheckout',
  PayByPinCheckoutSuccess: 'PayByPinCheckoutSuccess',
} as const;

/** What the events of a reservation read of its advert. */
export type ReserveListing = NonNullable<Parameters<typeof getTrackingAdvertProperties>[0]> & {
  user?: { id?: string } | null;
};

export type ReservePetParams = {
  sellerId: string;
  petId: string;
  listing?: ReserveListing;
  /** The conversation that led here; absent from a listing's page. */
  chatConversationId?: string;
  /** By the server, after the checkout had begun. */
  isPinRefused?: boolean;
};

export type CheckoutParams = ReservePetParams & { pin: string };

export type ContactDetailsParams = CheckoutParams & {
  hasAddress?: boolean;
  hasPhoneNumber?: boolean;
  /** Set by the search for an address. */
  location?: LocationRecord;
};

export type CheckoutSuccessParams = ReservePetParams & {
  payByPinFeeAmountInCents?: number;
  /** Absent when the checkout offered no choice. */
  paymentType?: PetPaymentPaymentType;
};
