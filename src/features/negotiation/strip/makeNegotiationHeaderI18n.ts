/*
 * Builds a table from negotiation status to the translation keys that the strip needs for it. The
 * values are keys and not texts, so the headers still have to pass them to t. The table depends on
 * nothing but isSellerVerified, and must be made anew when that changes. Two paid statuses share
 * one builder, and the statuses of the seller's verification share one text for the buyer.
 */
import type { NegotiationStatus } from '@/shared-common/schema.generated';

/**
 * A missing field means that this side has nothing to read or press in that status. Accepted, for
 * example, has no buyerMessage, because the buyer gets a payment button there instead of a waiting
 * text.
 */
export type HeaderEntry = {
  sellerMessage?: string;
  buyerMessage?: string;
  /** A plural. */
  recommendedCollection?: string;
  buttons?: { acceptRequest?: string; completeVerification?: string; confirmCollection?: string };
};

/**
 * Not every status needs an entry, so a lookup can give undefined and the caller has to allow for
 * it.
 */
export type NegotiationHeaderI18n = { [Status in NegotiationStatus]?: HeaderEntry };

/**
 * Shared by the five Kyc statuses below: the buyer reads the same words whichever step the seller
 * has reached.
 */
const waitingForSeller = 'negotiation:awaitingKycVerification.header.buyer.waitingText';

/**
 * The name becomes part of each key, so it must match the section in the translations. With
 * 'paymentConfirmed' and an unverified seller, sellerMessage is
 * 'negotiation:paymentConfirmed.header.seller.disabledCollection'. Both button keys are given
 * either way; verification changes only the two messages.
 */
const paid = (name: string, isSellerVerified: boolean): HeaderEntry => {
  const text = isSellerVerified ? 'headerText' : 'disabledCollection';
  return {
    sellerMessage: `negotiation:${name}.header.seller.${text}`,
    buyerMessage: `negotiation:${name}.header.buyer.${text}`,
    recommendedCollection: `negotiation:${name}.header.buyer.recommendedCollection`,
    buttons: {
      confirmCollection: `negotiation:${name}.actions.confirmCollection.buttonText`,
      completeVerification: `negotiation:${name}.actions.completeVerification.buttonText`,
    },
  };
};

/** The keys of every status that the strip shows, by its name. */
export const makeNegotiationHeaderI18n = ({
  isSellerVerified,
}: {
  /**
   * Changes three entries: the accept button of Requested, and the messages of the two confirmed
   * payments made by paid.
   */
  isSellerVerified: boolean;
}): NegotiationHeaderI18n => ({
  Requested: {
    sellerMessage: 'negotiation:paymentRequested.header.seller.waitingText',
    buyerMessage: 'negotiation:paymentRequested.header.buyer.waitingText',
    buttons: {
      acceptRequest: isSellerVerified
        ? 'negotiation:acceptPayment.regularButtonText'
        : 'negotiation:acceptPayment.nonVerifiedButtonText',
    },
  },
  AwaitingKycVerification: {
    buyerMessage: waitingForSeller,
    buttons: {
      completeVerification: 'negotiation:awaitingKycVerification.actions.completeVerification.buttonText',
    },
  },
  KycVerificationStarted: {
    buyerMessage: waitingForSeller,
    buttons: {
      completeVerification: 'negotiation:kycVerificationStarted.actions.completeVerification.buttonText',
    },
  },
  KycVerificationFailed: {
    buyerMessage: waitingForSeller,
    buttons: { completeVerification: 'negotiation:kycVerificationFailed.actions.reverify.buttonText' },
  },
  KycVerificationSubmitted: {
    sellerMessage: 'negotiation:kycVerificationSubmitted.header.seller.text',
    buyerMessage: waitingForSeller,
  },
  KycVerificationPassed: {
    sellerMessage: 'negotiation:kycVerificationPassed.header.seller.text',
    buyerMessage: waitingForSeller,
  },
  Accepted: { sellerMessage: 'negotiation:accepted.header.seller.waitingText' },
  AwaitingDepositPaymentConfirmation: {
    buyerMessage: 'negotiation:awaitingDepositPaymentConfirmation.header.buyer.text',
  },
  DepositPaymentConfirmed: {
    sellerMessage: 'negotiation:depositPaymentConfirmed.header.seller.headerText',
    buyerMessage: 'negotiation:depositPaymentConfirmed.header.buyer.headerText',
  },
  AwaitingBalancePaymentConfirmation: {
    buyerMessage: 'negotiation:awaitingBalancePaymentConfirmation.header.buyer.text',
  },
  BalancePaymentConfirmed: paid('balancePaymentConfirmed', isSellerVerified),
  AwaitingPaymentConfirmation: { buyerMessage: 'negotiation:awaitingPaymentConfirmation.header.buyer.text' },
  PaymentConfirmed: paid('paymentConfirmed', isSellerVerified),
  Completed: { sellerMessage: 'negotiation:completed.header.seller.headerText' },
});
