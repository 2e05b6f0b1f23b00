/*
 * Draws the card of a payment request, whose contents depend on who reads it and who started it.
 * The exported component picks one of three views, for the seller, the invited buyer or the buyer
 * who asked, and puts it in the same frame. Buttons go only to the side that has to answer: a
 * seller who was asked can decline or accept, and an invited buyer can pay.
 */
import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';
import { ChatNegotiationAcceptRequestButton } from '../buttons/ChatNegotiationAcceptRequestButton';
import { StreamChatNegotiationDeclineRequestButton } from '../buttons/StreamChatNegotiationDeclineRequestButton';
import { StreamChatNegotiationPayNowButton } from '../buttons/StreamChatNegotiationPayNowButton';
import { CardText } from './CardText';
import type { MessageProps } from './MessageProps';
import type { RequestedEntry } from './makeRequestedVariants';
import {
  StreamChatNegotiationMessage,
  StreamChatNegotiationMessageType,
} from './StreamChatNegotiationMessage';

type Props = MessageProps<RequestedEntry>;

const SellerView = (props: Props) => {
  const { message, translations } = props;
  // The text key is renamed to body because message already stands for the message model here.
  const { header, message: body, action } = translations.seller;
  return (
    <>
      <CardText {...props} textKey={header} variant="h6-semi-bold" />
      <CardText {...props} textKey={body} variant={message.isInitiatedBySeller ? 'p-caption' : undefined} />
      {message.withAction && !message.isInitiatedBySeller && (
        <View className="flex-row items-center gap-200">
          <StreamChatNegotiationDeclineRequestButton {...props} showBenefitsForSeller />
          <ChatNegotiationAcceptRequestButton
            {...props}
            translationKey={action}
            testId="chat-negotiation-view-request-payment-button-in-message"
          />
        </View>
      )}
    </>
  );
};

/**
 * The buyer's header key always has the seller-initiated wording, so this view draws it and
 * AskingBuyerView leaves it out.
 */
const InvitedBuyerView = (props: Props) => (
  <>
    <CardText {...props} textKey={props.translations.buyer.header} variant="h6-semi-bold" />
    <CardText {...props} textKey={props.translations.buyer.message} variant="p-caption" />
    {props.message.withAction && (
      <StreamChatNegotiationPayNowButton
        showIcon
        negotiation={props.negotiation}
        text={t('negotiation:completePayment.buttonText')}
      />
    )}
  </>
);

/**
 * This buyer can only wait, so a note with an icon stands where the other views have buttons.
 */
const AskingBuyerView = (props: Props) => (
  <>
    <CardText {...props} textKey={props.translations.buyer.message} petName={props.pet.name} />
    <View className="flex-row gap-200">
      <BaseIcon
        name="Time"
        style={{ color: colors[props.message.isHistoric ? 'grey-100' : 'blue-300'], fontSize: 16 }}
      />
      <View className="flex-1">
        <CardText {...props} textKey={props.translations.buyer.note} variant="p-caption" />
      </View>
    </View>
  </>
);

export const StreamChatNegotiationRequestedMessage = (props: Props) => {
  const { currentUser, message } = props;
  // Both candidates are defined at module level, so choosing one during a render doesn't create a
  // new component type, which would remount the contents each time.
  const BuyerView = message.isInitiatedBySeller ? InvitedBuyerView : AskingBuyerView;
  // Inside this function the name hides the View of react-native and means the chosen contents.
  const View = currentUser.isSeller ? SellerView : BuyerView;
  return (
    <StreamChatNegotiationMessage
      type={StreamChatNegotiationMessageType.Info}
      isHistoric={message.isHistoric}
    >
      <View {...props} />
    </StreamChatNegotiationMessage>
  );
};
