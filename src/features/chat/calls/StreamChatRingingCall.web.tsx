import { type ReactNode, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { BaseImage } from '@/mobile-ui-library/base/BaseImage';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH1PalmExtra } from '@/mobile-ui-library/text/TextH1PalmExtra';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import type { CallUser } from '@/platform/Call';
import { useOneCall } from '@/platform/callViews.web';
import { StreamChatCallType } from '@/shared-common/enums/StreamChatCallType';
import { t } from '@/translations/i18n';
import { ChatAvatar } from '../ChatAvatar';
import { CallButton } from './CallButton.web';
import { useCallEnded } from './useCallEnded';
import { useCallFacts } from './useCallFacts';

type PersonProps = { person?: CallUser };

const Face = ({ person }: PersonProps) => (
  <View className="rounded-full bg-white-5 p-[20px]">
    <View className="rounded-full bg-white-15 p-[20px]">
      <ChatAvatar name={person?.name ?? ''} image={person?.image} size="xl" />
    </View>
  </View>
);

const Caption = ({ person, isAudio }: PersonProps & { isAudio: boolean }) => (
  <View className="items-center gap-200 px-300">
    <TextH1PalmExtra className="text-center text-white" numberOfLines={2}>
      {person?.name}
    </TextH1PalmExtra>
    <View className="flex-row items-center gap-200">
      <BaseIcon name={isAudio ? 'Phone' : 'Video'} style={{ fontSize: 20, color: colors['grey-100'] }} />
      <TextPStandard className="text-grey-100">
        {t(`chat:callEndedMessage.${isAudio ? 'audio' : 'video'}.title`)}
      </TextPStandard>
    </View>
  </View>
);

const Portrait = ({ children, ...props }: PersonProps & { isAudio: boolean; children?: ReactNode }) => (
  <View className="flex-1 items-center justify-center gap-[32px]">
    <Face person={props.person} />
    <Caption {...props} />
    {children}
  </View>
);

/** No film goes between the pages: what the conversation is about stands in for it. */
const Film = ({ person, own, picture }: PersonProps & { own?: string; picture?: string }) => (
  <View className="m-200 mb-0 flex-1 overflow-hidden rounded-[16px]">
    <BaseImage source={{ uri: picture }} className="size-full" contentFit="cover" />
    {own && (
      <BaseImage
        source={{ uri: own }}
        contentFit="cover"
        className="absolute top-250 right-250 h-[128px] w-[96px] rounded-[8px] border-2 border-white"
      />
    )}
    <View className="absolute bottom-250 left-250 rounded-[4px] bg-surface-invert px-200 py-100">
      <TextPCaptionSemiBold className="text-white">{person?.name}</TextPCaptionSemiBold>
    </View>
  </View>
);

/** Takes the focus itself: a person who was typing neither answers nor declines with the next key. */
const Panel = (props: ViewProps) => <View tabIndex={-1} {...props} className="flex-1 outline-none" />;

/** The browser's call panel. The phone has the calls kit's own. */
export const StreamChatRingingCall = () => {
  const call = useOneCall();
  const { facts, isCaller, userId } = useCallFacts();
  const tellEnd = useCallEnded();
  const [isCameraOff, setIsCameraOff] = useState(false);
  const [isFacingAway, setIsFacingAway] = useState(false);
  const [isMuted, setIsMuted] = useState(false);
  if (!call) return null;

  const other = call.members.find(({ id }) => id !== userId);
  const self = call.members.find(({ id }) => id === userId);
  const picture = facts.channelMetadata?.image ?? other?.image;
  const isAudio = facts.callType === StreamChatCallType.Audio;
  const hangUp = async () => {
    await call.leave();
    tellEnd();
  };

  if (call.state === 'ringing') {
    return (
      <Panel style={{ paddingBottom: 72 }}>
        <Portrait person={other} isAudio={isAudio} />
        <View className="flex-row justify-around">
          {isCaller ? (
            <CallButton isLarge kind="hangUp" onPress={hangUp} />
          ) : (
            <>
              <CallButton isLarge kind="decline" onPress={call.decline} />
              <CallButton isLarge kind="accept" onPress={call.accept} />
            </>
          )}
        </View>
      </Panel>
    );
  }
  return (
    <Panel>
      {isAudio ? (
        <Portrait person={other} isAudio />
      ) : (
        <Film
          person={other}
          own={isCameraOff ? undefined : isFacingAway ? picture : self?.image}
          picture={picture}
        />
      )}
      <View className="h-[128px] flex-row items-center justify-evenly pb-400">
        <CallButton kind="camera" isOff={isCameraOff} onPress={() => setIsCameraOff(!isCameraOff)} />
        <CallButton kind="microphone" isOff={isMuted} onPress={() => setIsMuted(!isMuted)} />
        <CallButton kind="switchCamera" onPress={() => setIsFacingAway(!isFacingAway)} />
        <CallButton kind="hangUp" onPress={hangUp} />
      </View>
    </Panel>
  );
};
