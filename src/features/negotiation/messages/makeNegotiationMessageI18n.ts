/*
 * Builds the translation keys for the negotiation's messages; the texts themselves are looked up
 * when a card is drawn. Most keys follow one pattern of status, side and pet context, so small
 * helpers make them for both sides or for one. The request has a shape of its own and comes from
 * makeRequestedVariants, picked by the same pet context.
 */
import { NegotiationStatus } from '@/shared-common/schema.generated';
import { makeRequestedVariants, type RequestedEntry } from './makeRequestedVariants';
import { type PetContext, petContextSegment } from './PetContext';

/**
 * Each field is optional because a status may speak to one side only; buyerMessagePay is set for
 * Accepted alone.
 */
export type MessageEntry = {
  sellerMessage?: string;
  buyerMessage?: string;
  buyerMessagePay?: string;
  buttons?: { confirmCollection?: string; completeVerification?: string; reverifyVerification?: string };
};

type Options = { isSellerVerified: boolean; isInitiatedBySeller: boolean; petContext: PetContext };
export type NegotiationMessageI18n = { [Status in NegotiationStatus]?: MessageEntry } & {
  Requested: RequestedEntry;
};

/**
 * Only the first letter changes: AwaitingPaymentConfirmation gives
 * negotiation:awaitingPaymentConfirmation. Renaming a status therefore changes its keys too.
 */
const statusKey = (status: NegotiationStatus) =>
  `negotiation:${status.charAt(0).toLowerCase()}${status.slice(1)}`;

const confirmCollection = (status: NegotiationStatus) => ({
  buttons: { confirmCollection: `${statusKey(status)}.actions.confirmCollection.buttonText` },
});

/** The keys of every status that has a message, by its name. */
export const makeNegotiationMessageI18n = ({ petContext, ...variant }: Options): NegotiationMessageI18n => {
  // For a single pet, the buyer's key of Completed is
  // negotiation:completed.message.buyer.petContext.messageText. For a litter the segment is empty,
  // and messageText follows buyer directly.
  const segment = petContextSegment[petContext];
  const buyerOnly = (status: NegotiationStatus): MessageEntry => ({
    buyerMessage: `${statusKey(status)}.message.buyer${segment}.messageText`,
  });
  const both = (status: NegotiationStatus): MessageEntry => ({
    sellerMessage: `${statusKey(status)}.message.seller${segment}.messageText`,
    ...buyerOnly(status),
  });
  // While the seller is being verified, the texts don't name the pet.
  const verification = (status: NegotiationStatus, buttons?: MessageEntry['buttons']): MessageEntry => ({
    sellerMessage: `${statusKey(status)}.message.seller.messageText`,
    buttons,
  });
  const {
    Accepted,
    AwaitingBalancePaymentConfirmation,
    AwaitingDepositPaymentConfirmation,
    AwaitingPaymentConfirmation,
    BalancePaymentConfirmed,
    BuyerCanceled,
    Completed,
    DepositPaymentConfirmed,
    KycVerificationFailed,
    KycVerificationPassed,
    KycVerificationStarted,
    KycVerificationSubmitted,
    PaymentConfirmed,
    Refunded,
    SellerCanceled,
    SellerDeclined,
    Withdrawn,
  } = NegotiationStatus;

  // The names on the left have to equal the status values, since getMessage looks an entry up by
  // the message's custom type. AwaitingBalancePaymentConfirmation has a buyer's text only, which
  // matches messageLooks, where the seller has no side for it.
  return {
    Requested: makeRequestedVariants(variant)[petContext],
    Accepted: { ...both(Accepted), buyerMessagePay: `negotiation:accepted.message.buyer${segment}.payNow` },
    AwaitingDepositPaymentConfirmation: both(AwaitingDepositPaymentConfirmation),
    DepositPaymentConfirmed: both(DepositPaymentConfirmed),
    AwaitingBalancePaymentConfirmation: buyerOnly(AwaitingBalancePaymentConfirmation),
    BalancePaymentConfirmed: {
      ...both(BalancePaymentConfirmed),
      ...confirmCollection(BalancePaymentConfirmed),
    },
    AwaitingPaymentConfirmation: both(AwaitingPaymentConfirmation),
    PaymentConfirmed: { ...both(PaymentConfirmed), ...confirmCollection(PaymentConfirmed) },
    Completed: both(Completed),
    SellerDeclined: both(SellerDeclined),
    Withdrawn: both(Withdrawn),
    SellerCanceled: both(SellerCanceled),
    BuyerCanceled: both(BuyerCanceled),
    Refunded: both(Refunded),
    KycVerificationStarted: verification(KycVerificationStarted, {
      completeVerification: 'negotiation:kycVerificationStarted.actions.completeVerification.buttonText',
    }),
    KycVerificationSubmitted: verification(KycVerificationSubmitted),
    KycVerificationFailed: verification(KycVerificationFailed, {
      reverifyVerification: 'negotiation:kycVerificationFailed.actions.reverify.buttonText',
    }),
    KycVerificationPassed: verification(KycVerificationPassed),
  };
};
