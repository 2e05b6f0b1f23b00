import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { StreamChatCallProductSource } from '@/shared-common/enums/StreamChatCallProductSource';
import { StreamChatCallType } from '@/shared-common/enums/StreamChatCallType';
import { t } from '@/translations/i18n';
import { useCreateCall } from '../useCreateCall';
import { StreamChatCallButtonTooltip } from './StreamChatCallButtonTooltip';

const SIZE = 40;

type CallButtonProps = { icon: string; label: string; testID: string; onPress: () => void };

const CallButton = ({ icon, label, ...props }: CallButtonProps) => (
  <Button iconOnly variant="ghost-primary" accessibilityLabel={t(label)} {...props}>
    {({ color, size }) => <BaseIcon name={icon} style={{ color, fontSize: size }} />}
  </Button>
);

type Props = { isVideoCallEnabled: boolean; isAudioCallEnabled: boolean; canShowVideoCallTooltip: boolean };

export const StreamChatCallButtons = ({
  isVideoCallEnabled,
  isAudioCallEnabled,
  canShowVideoCallTooltip,
}: Props) => {
  const { joinCallHandler } = useCreateCall();
  const { Header, TooltipCallNow } = StreamChatCallProductSource;
  return (
    <>
      {isAudioCallEnabled && (
        <CallButton
          icon="Phone"
          label="chat:callEndedMessage.audio.title"
          testID="chat-audio-call-button-id"
          onPress={() => joinCallHandler(Header, StreamChatCallType.Audio)}
        />
      )}
      {isVideoCallEnabled && (
        <StreamChatCallButtonTooltip
          buttonSize={SIZE}
          canShowVideoCallTooltip={canShowVideoCallTooltip}
          onCallPress={() => joinCallHandler(TooltipCallNow, StreamChatCallType.Video)}
        >
          <CallButton
            icon="Video"
            label="chat:callEndedMessage.video.title"
            testID="chat-video-call-button-id"
            onPress={() => joinCallHandler(Header, StreamChatCallType.Video)}
          />
        </StreamChatCallButtonTooltip>
      )}
    </>
  );
};
