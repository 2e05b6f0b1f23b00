import { View } from 'react-native';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import type { ChatMessageKind } from '@/shared-frontend/chat/ChannelSnapshot';
import { t } from '@/translations/i18n';
import {
  type ApplicationChannel,
  useBuyerApplicationMessage,
} from './chat-message/useBuyerApplicationMessage';

type Props = { message: ChatMessageKind; channel: ApplicationChannel; currentUserId?: string };

/** The buyer's introduction, as both see it in their conversation. */
export const StreamChatBuyerApplicationMessage = ({ message, channel, currentUserId }: Props) => {
  const { isSeller, member, questionnaire } = useBuyerApplicationMessage({
    channel,
    currentUserId,
    message,
    t,
  });
  return (
    <View
      testID="chat-buyer-application-message-view"
      className="mx-300 my-200 gap-200 rounded-[8px] border border-border-secondary bg-surface-primary p-300"
    >
      <TextPStandard>
        {isSeller
          ? t('buyerApplication:message.seller.headerText', { buyerName: member })
          : t('buyerApplication:message.buyer.headerText', { sellerName: member })}
      </TextPStandard>
      {questionnaire.map(({ key, question, answer }) => (
        <TextPStandard key={key} className="text-content-secondary">
          {question} <TextH6SemiBold className="text-content-secondary">{answer}</TextH6SemiBold>
        </TextPStandard>
      ))}
    </View>
  );
};
