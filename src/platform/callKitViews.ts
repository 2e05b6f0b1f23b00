// The calls kit's own views, for the phone alone: the browser's call panel is the app's own.
export {
  CallContent,
  HangUpCallButton,
  RingingCallContent,
  ToggleAudioPublishingButton,
  ToggleCameraFaceButton,
  ToggleVideoPublishingButton,
} from '@stream-io/video-react-native-sdk';
