import { View } from 'react-native';
import { withLogic } from '@/navigation/withLogic';
import { getMessage, getPetContext } from './messages/getMessage';
import { makeNegotiationMessageI18n } from './messages/makeNegotiationMessageI18n';
import { useChatNegotiationSystemMessageLogic } from './messages/useChatNegotiationSystemMessageLogic';

type Logic = ReturnType<typeof useChatNegotiationSystemMessageLogic>;

const SystemMessageView = ({ message, negotiation }: Logic) => {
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

/** The card that tells both sides of a new status. */
export const StreamChatNegotiationSystemMessage = withLogic(
  useChatNegotiationSystemMessageLogic,
  SystemMessageView,
);
