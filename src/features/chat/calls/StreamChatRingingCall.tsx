import { CallContent, RingingCallContent } from '@/platform/callKitViews';
import { StreamChatCallType } from '@/shared-common/enums/StreamChatCallType';
import { StreamChatCallControls } from './StreamChatCallControls';
import { useCallFacts } from './useCallFacts';

const RunningCall = () => {
  const isAudio = useCallFacts().facts.callType === StreamChatCallType.Audio;
  return (
    <CallContent
      CallControls={StreamChatCallControls}
      // One is held to the ear, the other before the face.
      initialInCallManagerAudioMode={isAudio ? 'audio' : 'video'}
    />
  );
};

/** How long it rings unanswered is set at the call service, for each type of call. */
export const StreamChatRingingCall = () => <RingingCallContent CallContent={RunningCall} />;
