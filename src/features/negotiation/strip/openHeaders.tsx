/*
 * Draws the strip for a negotiation that is requested, accepted or held up by the seller's
 * verification. Each header asks first which side is reading, then puts a button to withdraw or
 * decline on the row, followed by a waiting text or the next action. The translation keys arrive
 * in the props and are turned into text only here or in the buttons.
 */
import { colors } from '@/mobile-ui-library/theme/theme';
import { NegotiationStatus } from '@/shared-common/schema.generated';
import { t } from '@/translations/i18n';
import { ChatNegotiationAcceptRequestButton } from '../buttons/ChatNegotiationAcceptRequestButton';
import { StreamChatNegotiationCompleteVerificationButton } from '../buttons/StreamChatNegotiationCompleteVerificationButton';
import { StreamChatNegotiationDeclineRequestButton } from '../buttons/StreamChatNegotiationDeclineRequestButton';
import { StreamChatNegotiationPayNowButton } from '../buttons/StreamChatNegotiationPayNowButton';
import type { HeaderProps } from './HeaderProps';
import { StreamChatNegotiationWithdrawRequestButton } from './StreamChatNegotiationWithdrawRequestButton';
import { StripRow, StripText } from './StripRow';

export const highlighted = { backgroundColor: colors['yellow-300'], borderWidth: 0 };

/**
 * Both placeholders get the same channel.member, so a text can name either buyerName or sellerName
 * without this component knowing which one it uses. Without a key nothing is drawn, and t isn't
 * called.
 */
const WaitingText = ({ channel, textKey }: Pick<HeaderProps, 'channel'> & { textKey?: string }) =>
  textKey ? (
    <StripText>{t(textKey, { buyerName: channel.member, sellerName: channel.member })}</StripText>
  ) : null;

const PayNow = ({ negotiation, testId }: Pick<HeaderProps, 'negotiation'> & { testId?: string }) => (
  <StreamChatNegotiationPayNowButton
    showIcon
    negotiation={negotiation}
    text={t('negotiation:completePayment.buttonText')}
    testId={testId}
  />
);

/**
 * Serves both directions of a request, since either the seller or the buyer can start one.
 */
export const StreamChatNegotiationRequestedHeader = (props: HeaderProps) => {
  const { currentUser, negotiation, translations } = props;
  const { isInitiatedBySeller } = negotiation;
  // Equal flags mean that the reader made the request: a seller with one begun by the seller (true
  // and true), or a buyer with one begun by the buyer (false and false). They can only withdraw it
  // or wait.
  if (currentUser.isSeller === isInitiatedBySeller) {
    const textKey = currentUser.isSeller ? translations.sellerMessage : translations.buyerMessage;
    return (
      <StripRow>
        <StreamChatNegotiationWithdrawRequestButton {...props} />
        <WaitingText {...props} textKey={textKey} />
      </StripRow>
    );
  }
  // Here the request came from the other side. A seller answers it by accepting, while a buyer
  // goes straight to paying.
  return (
    <StripRow>
      <StreamChatNegotiationDeclineRequestButton {...props} />
      {currentUser.isSeller ? (
        <ChatNegotiationAcceptRequestButton
          {...props}
          translationKey={translations.buttons?.acceptRequest}
          testId="chat-negotiation-view-request-payment-button-in-header"
        />
      ) : (
        <PayNow negotiation={negotiation} />
      )}
    </StripRow>
  );
};

/**
 * After acceptance the next move is the buyer's: the seller reads a waiting text and can still
 * decline, the buyer can pay or withdraw.
 */
export const StreamChatNegotiationAcceptedHeader = (props: HeaderProps) =>
  props.currentUser.isSeller ? (
    <StripRow>
      <StreamChatNegotiationDeclineRequestButton {...props} showBenefitsForSeller />
      <WaitingText {...props} textKey={props.translations.sellerMessage} />
    </StripRow>
  ) : (
    <StripRow>
      <StreamChatNegotiationWithdrawRequestButton {...props} />
      <PayNow negotiation={props.negotiation} testId="chat-negotiation-pay-now-link-in-header" />
    </StripRow>
  );

/** While the seller's identity is being checked. */
export const StreamChatNegotiationVerificationHeader = (props: HeaderProps) => {
  const { channel, currentUser, negotiation, translations } = props;
  // The key also decides whether the button is there. The table gives one while verification is
  // awaited, started or failed, but none once it is submitted or passed.
  const verifyKey = translations.buttons?.completeVerification;
  // The details can be absent. The status is then undefined, and neither the highlight nor the
  // text for a submitted verification appears.
  const status = negotiation.details?.status;
  if (currentUser.isBuyer) {
    return (
      <StripRow>
        <StreamChatNegotiationWithdrawRequestButton {...props} />
        <WaitingText {...props} textKey={translations.buyerMessage} />
      </StripRow>
    );
  }
  return (
    <StripRow>
      <StreamChatNegotiationDeclineRequestButton {...props} showBenefitsForSeller />
      {verifyKey && (
        <StreamChatNegotiationCompleteVerificationButton
          channelId={channel.channelId}
          isDisabled={negotiation.isDisabled}
          translationKey={verifyKey}
          customStyles={status === NegotiationStatus.KycVerificationFailed && highlighted}
        />
      )}
      {status === NegotiationStatus.KycVerificationSubmitted && (
        <WaitingText {...props} textKey={translations.sellerMessage} />
      )}
    </StripRow>
  );
};
