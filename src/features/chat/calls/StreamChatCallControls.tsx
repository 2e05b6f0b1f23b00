import { View } from 'react-native';
import {
  HangUpCallButton,
  ToggleAudioPublishingButton,
  ToggleCameraFaceButton,
  ToggleVideoPublishingButton,
} from '@/platform/callKitViews';
import { useCallEnded } from './useCallEnded';

export const StreamChatCallControls = () => (
  <View className="flex-row justify-evenly py-300">
    <ToggleVideoPublishingButton />
    <ToggleAudioPublishingButton />
    <ToggleCameraFaceButton />
    <HangUpCallButton onHangupCallHandler={useCallEnded()} />
  </View>
);
