/*
 * Renders the strip for the statuses up to the payment: requested, accepted and the seller's
 * verification. Each row starts with the button to withdraw or decline, followed by what the
 * viewer can do next or a text on what is being waited for. The role and `withdrawOrDecline`
 * decide between these, while the texts come in through `translations`.
 */
import { colors } from '@/mobile-ui-library/theme/theme';
import { NegotiationStatus } from '@/shared-common/schema.generated';
import { t } from '@/translations/i18n';
import { ChatNegotiationAcceptRequestButton } from '../buttons/ChatNegotiationAcceptRequestButton';
import { StreamChatNegotiationCompleteVerificationButton } from '../buttons/StreamChatNegotiationCompleteVerificationButton';
import { StreamChatNegotiationDeclineRequestButton } from '../buttons/StreamChatNegotiationDeclineRequestButton';
import { StreamChatNegotiationPayNowButton } from '../buttons/StreamChatNegotiationPayNowButton';
import { StreamChatNegotiationWithdrawRequestButton } from '../buttons/StreamChatNegotiationWithdrawRequestButton';
import { withdrawOrDecline } from '../model/withdrawOrDecline';
import type { HeaderProps } from './HeaderProps';
import { StripRow, StripText } from './StripRow';

/**
 * Marks a button that needs the seller's attention. It is shared with the headers shown once a
 * payment has been made.
 */
export const highlighted = { backgroundColor: colors['yellow-300'], borderWidth: 0 };

/**
 * `channel.member` fills both placeholders, so the same call serves texts that name the buyer and
 * texts that name the seller. Without a key nothing is rendered, which lets a status do without a
 * text.
 */
const WaitingText = ({ channel, textKey }: Pick<HeaderProps, 'channel'> & { textKey?: string }) =>
  textKey ? (
    <StripText>{t(textKey, { buyerName: channel.member, sellerName: channel.member })}</StripText>
  ) : null;

/**
 * The test id is optional because only the accepted header sets one.
 */
const PayNow = ({ negotiation, testId }: Pick<HeaderProps, 'negotiation'> & { testId?: string }) => (
  <StreamChatNegotiationPayNowButton
    showIcon
    negotiation={negotiation}
    text={t('negotiation:completePayment.buttonText')}
    testId={testId}
  />
);

/** The way out. It comes first in every row. */
const WithdrawOrDecline = (props: HeaderProps & { showBenefitsForSeller?: boolean }) =>
  withdrawOrDecline(props) === 'withdraw' ? (
    <StreamChatNegotiationWithdrawRequestButton {...props} />
  ) : (
    <StreamChatNegotiationDeclineRequestButton {...props} />
  );

/**
 * `withdrawOrDecline` settles both halves of the row, so they can't contradict each other. For a
 * seller, 'withdraw' gives the withdraw button and the `sellerMessage`; otherwise they get the
 * decline and the accept button. A buyer in that second case gets decline and pay.
 */
export const StreamChatNegotiationRequestedHeader = (props: HeaderProps) => {
  const { currentUser, negotiation, translations } = props;
  // Built on each render but shown only to a viewer who doesn't have the option to withdraw.
  const answer = currentUser.isSeller ? (
    <ChatNegotiationAcceptRequestButton
      {...props}
      translationKey={translations.buttons?.acceptRequest}
      testId="chat-negotiation-view-request-payment-button-in-header"
    />
  ) : (
    <PayNow negotiation={negotiation} />
  );
  // Used only in the 'withdraw' case. If the status has no text for this role, the row holds just
  // the button.
  const waitingKey = currentUser.isSeller ? translations.sellerMessage : translations.buyerMessage;
  return (
    <StripRow>
      <WithdrawOrDecline {...props} />
      {withdrawOrDecline(props) === 'withdraw' ? <WaitingText {...props} textKey={waitingKey} /> : answer}
    </StripRow>
  );
};

/**
 * Unlike in the requested state, the role alone decides what follows the first button: the buyer
 * can pay and the seller waits.
 */
export const StreamChatNegotiationAcceptedHeader = (props: HeaderProps) => (
  <StripRow>
    <WithdrawOrDecline {...props} showBenefitsForSeller />
    {props.currentUser.isSeller ? (
      <WaitingText {...props} textKey={props.translations.sellerMessage} />
    ) : (
      <PayNow negotiation={props.negotiation} testId="chat-negotiation-pay-now-link-in-header" />
    )}
  </StripRow>
);

/** While the seller's identity is being checked. */
export const StreamChatNegotiationVerificationHeader = (props: HeaderProps) => {
  const { channel, currentUser, negotiation, translations } = props;
  // The texts steer the button: a verification status whose entry has no `completeVerification`
  // key offers the seller none. To add or remove the button for a status, change its texts.
  const verifyKey = translations.buttons?.completeVerification;
  const status = negotiation.details?.status;
  // The parts are independent conditions and not alternatives. A buyer sees the waiting text. A
  // seller sees the button if there is a key for it, highlighted only after a failed verification,
  // and a waiting text only once the verification has been submitted.
  return (
    <StripRow>
      <WithdrawOrDecline {...props} showBenefitsForSeller />
      {currentUser.isBuyer && <WaitingText {...props} textKey={translations.buyerMessage} />}
      {currentUser.isSeller && verifyKey && (
        <StreamChatNegotiationCompleteVerificationButton
          channelId={channel.channelId}
          isDisabled={negotiation.isDisabled}
          translationKey={verifyKey}
          customStyles={status === NegotiationStatus.KycVerificationFailed && highlighted}
        />
      )}
      {currentUser.isSeller && status === NegotiationStatus.KycVerificationSubmitted && (
        <WaitingText {...props} textKey={translations.sellerMessage} />
      )}
    </StripRow>
  );
};
