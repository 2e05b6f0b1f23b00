import { View } from 'react-native';
import { getMessage, getPetContext } from './messages/getMessage';
import {
  type SystemMessageOptions,
  useChatNegotiationSystemMessageLogic,
} from './messages/useChatNegotiationSystemMessageLogic';
import { makeNegotiationMessageI18n } from './texts/makeNegotiationMessageI18n';

/** The card that tells both sides of a new status. */
export const StreamChatNegotiationSystemMessage = (props: SystemMessageOptions) => {
  const { message, negotiation } = useChatNegotiationSystemMessageLogic(props);
  if (!message || !negotiation) return null;
  const { isSellerVerified, isInitiatedBySeller, customType = '' } = message;
  const i18n = makeNegotiationMessageI18n({
    isSellerVerified,
    isInitiatedBySeller,
    petContext: getPetContext(message),
  });
  const content = getMessage(message, negotiation, i18n);
  return content && <View testID={`chat-negotiation-message-${customType.toLowerCase()}`}>{content}</View>;
};
