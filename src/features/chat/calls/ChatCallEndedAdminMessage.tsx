import { View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { StreamChatCallProductSource } from '@/shared-common/enums/StreamChatCallProductSource';
import { StreamChatCallType } from '@/shared-common/enums/StreamChatCallType';
import { isConversationClosed } from '@/shared-frontend/chat/isConversationClosed';
import { t } from '@/translations/i18n';
import { MessageTimestampComponent } from '../conversation/messageParts';
import type { SystemMessageProps } from '../system-messages/SystemMessageProps';
import { getChatCallMessage } from './getChatCallMessage';
import { useCreateCall } from './useCreateCall';
import { useStreamVideoContext } from './useStreamVideoContext';

export const ChatCallEndedAdminMessage = ({ message, channel, currentUserId }: SystemMessageProps) => {
  const { isInitiator, isReceiver, callDuration, missedCallText, isAudioCall } = getChatCallMessage({
    currentUserId,
    message,
  });
  const { videoClient } = useStreamVideoContext();
  const { joinCallHandler } = useCreateCall();
  const callType = isAudioCall ? StreamChatCallType.Audio : StreamChatCallType.Video;

  return (
    <View
      testID={`chat-call-${missedCallText ? 'missed' : 'conducted'}-message-admin-view`}
      className={`px-300 py-100 ${isInitiator ? 'items-end' : 'items-start'}`}
    >
      <View
        className={`gap-250 rounded-[32px] px-[20px] py-250 ${isInitiator ? 'bg-teal-100' : 'bg-grey-100'}`}
      >
        <View className="flex-row items-center gap-250">
          <BaseIcon
            name={isAudioCall ? 'Phone' : 'Video'}
            style={{ fontSize: 24, color: colors[missedCallText ? 'red-700' : 'green-500'] }}
          />
          <View>
            <TextPStandard className="text-content-primary">
              {t(`chat:callEndedMessage.${isAudioCall ? 'audio' : 'video'}.title`)}
            </TextPStandard>
            <TextPCaption className="text-content-secondary">
              {callDuration ?? (missedCallText && t(missedCallText))}
            </TextPCaption>
          </View>
        </View>
        {isReceiver && videoClient && !isConversationClosed(channel) && (
          <Button
            size="small"
            onPress={() => joinCallHandler(StreamChatCallProductSource.Callback, callType)}
          >
            {t('chat:callEndedMessage.callBackButton')}
          </Button>
        )}
      </View>
      <MessageTimestampComponent timestamp={message.created_at} />
    </View>
  );
};
