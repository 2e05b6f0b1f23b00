/*
 * Renders the strip from the moment a payment is being processed until the collection is
 * confirmed. The buyer is led from paying the balance to confirming the collection, while the
 * seller mostly reads a message or is asked to complete verification. There is no button to
 * withdraw or decline in these rows. Text without a button beside it is set larger through
 * `isAlone`.
 */
import { View } from 'react-native';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { Tooltip } from '@/mobile-ui-library/tooltip/Tooltip';
import { t } from '@/translations/i18n';
import { StreamChatNegotiationCompleteVerificationButton } from '../buttons/StreamChatNegotiationCompleteVerificationButton';
import { StreamChatNegotiationConfirmCollectionButton } from '../buttons/StreamChatNegotiationConfirmCollectionButton';
import { StreamChatNegotiationPayNowButton } from '../buttons/StreamChatNegotiationPayNowButton';
import type { HeaderProps } from './HeaderProps';
import { highlighted } from './headersBeforePayment';
import { StripRow, StripText } from './StripRow';

/** A payment is being processed, which only the buyer needs to know. */
export const StreamChatNegotiationAwaitingPaymentConfirmationHeader = ({
  currentUser,
  translations,
}: HeaderProps) =>
  currentUser.isBuyer && translations.buyerMessage ? (
    <StripRow>
      <StripText isAlone>{t(translations.buyerMessage)}</StripText>
    </StripRow>
  ) : null;

/**
 * Only the deposit is paid, so the buyer gets a button for the balance next to the smaller text.
 * The seller has nothing to press, and their message stands alone in the larger type.
 */
export const StreamChatNegotiationDepositPaymentConfirmedHeader = ({
  currentUser,
  negotiation,
  translations,
}: HeaderProps) => {
  const { sellerMessage = '', buyerMessage = '' } = translations;
  return (
    <StripRow>
      <StripText isAlone={currentUser.isSeller}>
        {t(currentUser.isSeller ? sellerMessage : buyerMessage)}
      </StripText>
      {currentUser.isBuyer && (
        <StreamChatNegotiationPayNowButton
          negotiation={negotiation}
          text={t('negotiation:depositPaymentConfirmed.buyer.buttonText')}
          testId="chat-negotiation-pay-balance-in-header"
        />
      )}
    </StripRow>
  );
};

/**
 * An extra line under the buyer's row about the recommended collection. It appears only if the
 * status has a text for it and the number of days is known.
 */
const RecommendedCollection = ({ negotiation, translations }: HeaderProps) => {
  const { recommendedCollection: key } = translations;
  const { daysToCollection } = negotiation;
  // Compared with null and not tested for truthiness, because 0 days is a valid count and must
  // still be shown.
  if (!key || daysToCollection === null) return null;
  // The tooltip's texts are siblings of the message in the translations. A key such as
  // `a.b.message` gives the group `a.b`, and with it `a.b.tooltipHeader` and
  // `a.b.tooltipDescription`. The key must contain a dot, and all three texts have to stay in one
  // group.
  const group = key.slice(0, key.lastIndexOf('.'));
  return (
    <View className="mx-300 -mt-100 mb-250 flex-row items-center gap-200">
      <TextPCaption className="text-error-dark">{t(key, { count: daysToCollection })}</TextPCaption>
      <Tooltip title={t(`${group}.tooltipHeader`)} description={t(`${group}.tooltipDescription`)} />
    </View>
  );
};

/** All is paid: the seller must be verified for the money to be handed on. */
export const StreamChatNegotiationPaymentConfirmedHeader = (props: HeaderProps) => {
  const { channel, currentUser, listing, negotiation, translations } = props;
  const { sellerMessage = '', buyerMessage = '', buttons } = translations;
  // A verified seller only reads the message. An unverified one gets it in the smaller type, with
  // the highlighted verification button beside it.
  if (currentUser.isSeller) {
    return (
      <StripRow>
        <StripText isAlone={listing.isSellerVerified}>{t(sellerMessage)}</StripText>
        {!listing.isSellerVerified && (
          <StreamChatNegotiationCompleteVerificationButton
            channelId={channel.channelId}
            isDisabled={negotiation.isDisabled}
            translationKey={buttons?.completeVerification}
            customStyles={highlighted}
          />
        )}
      </StripRow>
    );
  }
  // The buyer sees the confirm button even while the seller is unverified, but it stays disabled
  // until then, as it does when the negotiation itself is disabled. The fragment is needed because
  // the recommendation is a row of its own below the strip.
  return (
    <>
      <StripRow>
        <StripText>{t(buyerMessage)}</StripText>
        <StreamChatNegotiationConfirmCollectionButton
          {...props}
          channelId={channel.channelId}
          daysToCollection={negotiation.daysToCollection}
          recommendedCollectionDate={negotiation.recommendedCollectionDate}
          category={listing.category}
          petPaymentId={negotiation.details?.metadata?.petPaymentId}
          isDisabled={negotiation.isDisabled || !listing.isSellerVerified}
          translationKey={buttons?.confirmCollection}
          testId="chat-negotiation-confirm-collection-button-in-header"
        />
      </StripRow>
      <RecommendedCollection {...props} />
    </>
  );
};

/**
 * Once the negotiation is completed only the seller gets a message, and only if the texts have
 * one. For the buyer the strip disappears.
 */
export const StreamChatNegotiationCompletedHeader = ({ currentUser, translations }: HeaderProps) =>
  currentUser.isSeller && translations.sellerMessage ? (
    <StripRow>
      <StripText isAlone>{t(translations.sellerMessage)}</StripText>
    </StripRow>
  ) : null;
