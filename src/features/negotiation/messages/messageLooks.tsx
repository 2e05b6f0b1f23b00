/*
 * Holds the look of the status cards that StatusMessage draws: for each side a border type and,
 * where needed, an icon and a button. getMessage picks the entry by status, and StatusMessage
 * calls the button function with the card's props while the message has an action. isStatusShown
 * reads the same table, so leaving out a side both hides the status there and removes its card.
 */
import { colors } from '@/mobile-ui-library/theme/theme';
import type { NegotiationStatus } from '@/shared-common/schema.generated';
import { t } from '@/translations/i18n';
import { StreamChatNegotiationCompleteVerificationButton } from '../buttons/StreamChatNegotiationCompleteVerificationButton';
import { StreamChatNegotiationConfirmCollectionButton } from '../buttons/StreamChatNegotiationConfirmCollectionButton';
import { StreamChatNegotiationPayNowButton } from '../buttons/StreamChatNegotiationPayNowButton';
import type { MessageProps } from './MessageProps';
import type { MessageLook } from './StatusMessage';
import { StreamChatNegotiationMessageType } from './StreamChatNegotiationMessage';

/**
 * Error is renamed so that it doesn't hide the global Error in this module.
 */
const { Info, Success, Error: Failure, Warn } = StreamChatNegotiationMessageType;

/**
 * Serves both PaymentConfirmed and BalancePaymentConfirmed, which differ here only by the
 * translation key. The button is also disabled while the seller isn't verified, even if the
 * negotiation itself is enabled. Without details or metadata the payment id is undefined.
 */
const confirmCollection = (props: MessageProps) => {
  const { channel, listing, negotiation, translations } = props;
  return (
    <StreamChatNegotiationConfirmCollectionButton
      {...props}
      channelId={channel.channelId}
      daysToCollection={negotiation.daysToCollection}
      recommendedCollectionDate={negotiation.recommendedCollectionDate}
      category={listing.category}
      petPaymentId={negotiation.details?.metadata?.petPaymentId}
      isDisabled={negotiation.isDisabled || !listing.isSellerVerified}
      translationKey={translations.buttons?.confirmCollection}
      testId="chat-negotiation-confirm-collection-button-in-message"
    />
  );
};

/**
 * Follows a confirmed deposit, on the buyer's side only. It is the pay button of the accepted
 * message with another text and without showIcon.
 */
const payBalance = ({ negotiation }: MessageProps) => (
  <StreamChatNegotiationPayNowButton
    negotiation={negotiation}
    text={t('negotiation:depositPaymentConfirmed.buyer.buttonText')}
    testId="chat-negotiation-pay-balance-in-message"
  />
);

/**
 * Only sellers meet this button, as the verification statuses have no buyer side below.
 */
const completeVerification = ({ channel, negotiation, translations }: MessageProps) => (
  <StreamChatNegotiationCompleteVerificationButton
    channelId={channel.channelId}
    isDisabled={negotiation.isDisabled}
    translationKey={translations.buttons?.completeVerification}
  />
);

/**
 * Uses the same component as completeVerification, so a change to that button affects both; only
 * the text key and the styles differ.
 */
const reverify = ({ channel, negotiation, translations }: MessageProps) => (
  <StreamChatNegotiationCompleteVerificationButton
    channelId={channel.channelId}
    isDisabled={negotiation.isDisabled}
    translationKey={translations.buttons?.reverifyVerification}
    customStyles={{ backgroundColor: colors['yellow-300'], borderWidth: 0, alignSelf: 'stretch' }}
  />
);

/**
 * Gives both sides the same border, with no icon or button. What they read can still differ, since
 * StatusMessage takes the text from each side's own key.
 */
const both = (type: StreamChatNegotiationMessageType): MessageLook => ({
  seller: { type },
  buyer: { type },
});

/** All but the request and its acceptance, which are more than a card with a text. */
export const messageLooks: { [Status in NegotiationStatus]?: MessageLook } = {
  Withdrawn: both(Failure),
  SellerDeclined: both(Failure),
  SellerCanceled: both(Failure),
  BuyerCanceled: both(Failure),
  Refunded: both(Failure),
  KycVerificationStarted: { seller: { type: Info, button: completeVerification } },
  KycVerificationSubmitted: { seller: { type: Warn } },
  KycVerificationFailed: { seller: { type: Failure, button: reverify } },
  KycVerificationPassed: { seller: { type: Success } },
  AwaitingPaymentConfirmation: both(Warn),
  AwaitingDepositPaymentConfirmation: both(Warn),
  AwaitingBalancePaymentConfirmation: { buyer: { type: Warn } },
  DepositPaymentConfirmed: {
    namesPetOfMessage: true,
    seller: { type: Info },
    buyer: { type: Success, button: payBalance },
  },
  PaymentConfirmed: {
    seller: { type: Warn, icon: { name: 'Tooltip', color: 'orange-500' } },
    buyer: { type: Success, button: confirmCollection },
  },
  BalancePaymentConfirmed: {
    seller: { type: Info },
    buyer: { type: Success, button: confirmCollection },
  },
  Completed: {
    seller: { type: Success, icon: { name: 'Checkmark', color: 'green-300' } },
    buyer: { type: Success },
  },
};
