import type { PetPaymentIntentType } from '@/shared-common/schema.generated';
import type { NegotiationTrackingMetadata } from './NegotiationTrackingMetadata';

// The order counts: the stacks register their screens in it.

export const PAYMENTS_ROUTE = {
  PaymentTermsV2: 'PaymentTermsV2',
  PaymentTermsWebPage: 'PaymentTermsWebPage',
  PayV2: 'PayV2',
  PaymentSuccessV2: 'PaymentSuccessV2',
  KycVerification: 'KycVerification',
  AddBankDetails: 'BankDetails',
  BankDetailsError: 'BankDetailsError',
} as const;

export const CONFIRM_COLLECTION_ROUTE = {
  NegotiationConfirmCollectionModal: 'NegotiationConfirmCollectionModal',
  NegotiationConfirmCollectionPetInsuranceModal: 'NegotiationConfirmCollectionPetInsuranceModal',
  NegotiationConfirmCollectionSuccessModal: 'NegotiationConfirmCollectionSuccessModal',
} as const;

/** Where a seller's verification began; the values are those of the analytics event. */
export const KycStartedSource = {
  PaymentAcceptance: 'Payment Acceptance',
  PaymentRequestReceived: 'Payment Request Received',
  IdvCompleteBanner: 'IDV Complete Banner',
  PostAdThankYou: 'Post Ad Thank You',
  InviteToReserve: 'Invite To Reserve',
  DraftSubmitModal: 'Draft Submit Modal',
} as const;
export type KycStartedSource = (typeof KycStartedSource)[keyof typeof KycStartedSource];

/** Where the page for bank details was opened from; the values are those of its analytics events. */
export const BankDetailsOstrellSource = {
  ChatPaymentAccepted: 'chat_payment_accepted',
  ChatInviteToReserve: 'chat_invite_to_reserve',
  PostAdThankYou: 'post_ad_thank_you',
  IdvCompleteBanner: 'idv_complete_banner',
  KycDraftModal: 'kyc_draft_modal',
  DirectNavigation: 'direct_navigation',
  AccountMenu: 'account_menu',
  HeaderNavDropdown: 'header_nav_dropdown',
  PayByPinTransactions: 'pay_by_pin_transactions',
  OrderHistory: 'order_history',
  KycLaunchBanner: 'kyc_launch_banner',
} as const;
export type BankDetailsOstrellSource =
  (typeof BankDetailsOstrellSource)[keyof typeof BankDetailsOstrellSource];

export type PetPaymentRouteParams = {
  petPaymentId: string;
  /** The deposit is paid. */
  isBalanceDue?: boolean;
};

export type KycVerificationRouteParams = { channelId?: string; source?: KycStartedSource };

export type AddBankDetailsRouteParams = {
  conversationId?: string;
  pageEntryRoute?: BankDetailsOstrellSource;
};

/** In cents. */
export type PetPaymentAmount = {
  balance?: number | null;
  deposit?: number | null;
  fee?: number | null;
  total?: number | null;
};

export type PaymentSuccessRouteParams = {
  paymentIntentType?: PetPaymentIntentType;
  petPaymentAmount?: PetPaymentAmount;
};

export type ConfirmCollectionRouteParams = {
  channelId: string;
  numberOfPets: number;
  petPaymentId?: string;
  /** Null when the pet may leave now. */
  daysToCollection: number | null;
  recommendedCollectionDate: Date | null;
  category?: string;
  listingSlug: string;
  metadata: NegotiationTrackingMetadata;
};

export type ActivatePetInsuranceRouteParams = {
  petPaymentId: string;
  /** As the conversation has it, should the payment's own number not arrive. */
  numberOfPets?: number;
  /** A full string-table key. */
  extraWarningKey?: string;
  listingSlug: string;
};

export type ConfirmCollectionSuccessRouteParams = {
  error: boolean;
  /** A key below the insurance's texts. */
  warning?: string;
  policyNumber?: string;
  policyNumbers?: string[];
  coverStartDate?: string;
  coverEndDate?: string;
  provider?: string;
};
