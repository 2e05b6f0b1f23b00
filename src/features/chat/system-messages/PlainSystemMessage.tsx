import { View } from 'react-native';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { formatLatestMessage } from '@/shared-frontend/chat/formatLatestMessage';
import { t } from '@/translations/i18n';
import type { SystemMessageProps } from './SystemMessageProps';

/** The marketplace's words as they came, or what the inbox says of them. */
export const PlainSystemMessage = ({ message }: Pick<SystemMessageProps, 'message'>) => {
  const text = message.text || formatLatestMessage(message, '', t).message;
  return text ? (
    <View className="px-300 py-200">
      <TextPStandard className="text-content-secondary">{text}</TextPStandard>
    </View>
  ) : null;
};
