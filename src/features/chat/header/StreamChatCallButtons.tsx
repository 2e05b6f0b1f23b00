import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { colors } from '@/mobile-ui-library/theme/theme';
import { StreamChatCallProductSource } from '@/shared-common/enums/StreamChatCallProductSource';
import { StreamChatCallType } from '@/shared-common/enums/StreamChatCallType';
import { t } from '@/translations/i18n';
import { useCreateCall } from '../calls/useCreateCall';
import { StreamChatCallButtonTooltip } from './StreamChatCallButtonTooltip';

const { Header, TooltipCallNow } = StreamChatCallProductSource;
const BUTTON_SIZE = 40;

const looks = {
  [StreamChatCallType.Audio]: { icon: 'Phone', label: 'audio', testID: 'chat-audio-call-button-id' },
  [StreamChatCallType.Video]: { icon: 'Video', label: 'video', testID: 'chat-video-call-button-id' },
};

const CallButton = ({ type, onPress }: { type: StreamChatCallType; onPress: () => void }) => {
  const { icon, label, testID } = looks[type];
  return (
    <TouchableOpacity
      role="button"
      aria-label={t(`chat:callEndedMessage.${label}.title`)}
      testID={testID}
      className="items-center justify-center"
      style={{ width: BUTTON_SIZE, height: BUTTON_SIZE }}
      onPress={onPress}
    >
      <BaseIcon name={icon} style={{ fontSize: 24, color: colors['color-action-primary'] }} />
    </TouchableOpacity>
  );
};

type Props = { isVideoCallEnabled: boolean; isAudioCallEnabled: boolean; canShowVideoCallTooltip: boolean };

export const StreamChatCallButtons = ({
  isVideoCallEnabled,
  isAudioCallEnabled,
  canShowVideoCallTooltip,
}: Props) => {
  const { joinCallHandler } = useCreateCall();
  const callOnVideo = () => joinCallHandler(Header, StreamChatCallType.Video);
  return (
    <>
      {isAudioCallEnabled && (
        <CallButton
          type={StreamChatCallType.Audio}
          onPress={() => joinCallHandler(Header, StreamChatCallType.Audio)}
        />
      )}
      {isVideoCallEnabled && (
        <StreamChatCallButtonTooltip
          buttonSize={BUTTON_SIZE}
          canShowVideoCallTooltip={canShowVideoCallTooltip}
          onCallPress={() => joinCallHandler(TooltipCallNow, StreamChatCallType.Video)}
        >
          <CallButton type={StreamChatCallType.Video} onPress={callOnVideo} />
        </StreamChatCallButtonTooltip>
      )}
    </>
  );
};
