/*
 * Draws what an accepted request looks like on each side. Seller and buyer both get a success card
 * with their own text, and the buyer gets an info card about paying below it. The pay button in
 * that second card appears only while the message has an action, and both cards lose their colour
 * together once the message is historic.
 */
import { t } from '@/translations/i18n';
import { StreamChatNegotiationPayNowButton } from '../buttons/StreamChatNegotiationPayNowButton';
import { CardText } from './CardText';
import type { MessageProps } from './MessageProps';
import {
  StreamChatNegotiationMessage,
  StreamChatNegotiationMessageType,
} from './StreamChatNegotiationMessage';

const { Info, Success } = StreamChatNegotiationMessageType;

/** Two cards for the buyer: the price, and what comes next. */
export const StreamChatNegotiationAcceptedMessage = (props: MessageProps) => {
  const { currentUser, message, negotiation, pet, translations } = props;
  const { isHistoric, withAction } = message;
  // A key that is missing makes CardText draw nothing, but the card's frame is still drawn.
  const { sellerMessage, buyerMessage, buyerMessagePay } = translations;
  return (
    <>
      <StreamChatNegotiationMessage type={Success} isHistoric={isHistoric}>
        <CardText {...props} textKey={currentUser.isSeller ? sellerMessage : buyerMessage} />
      </StreamChatNegotiationMessage>
      {currentUser.isBuyer && (
        <StreamChatNegotiationMessage type={Info} isHistoric={isHistoric}>
          <CardText {...props} textKey={buyerMessagePay} petName={pet.name} />
          {withAction && (
            <StreamChatNegotiationPayNowButton
              showIcon
              negotiation={negotiation}
              text={t('negotiation:completePayment.buttonText')}
              testId="chat-negotiation-pay-now-link-in-message"
            />
          )}
        </StreamChatNegotiationMessage>
      )}
    </>
  );
};
