import { render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { StreamChatRingingCall } from './StreamChatRingingCall';

const mockStart = jest.fn();
const mockCall = { type: '' };

jest.mock('@/platform/callViews', () => ({
  useOneCall: () => mockCall,
  useCallProgress: () => ({ custom: {} }),
}));
jest.mock('@/platform/callKitViews', () => ({
  CallContent: ({ initialInCallManagerAudioMode }: { initialInCallManagerAudioMode: string }) => {
    mockStart(initialInCallManagerAudioMode);
    return null;
  },
  RingingCallContent: ({ CallContent }: { CallContent: () => ReactNode }) => <CallContent />,
}));

test.each([
  ['an audio call starts on the earpiece', 'audio_call', 'audio'],
  ['a video call on the loudspeaker', 'default', 'video'],
])('%s', (_name, type, mode) => {
  mockCall.type = type;
  render(<StreamChatRingingCall />);
  expect(mockStart).toHaveBeenLastCalledWith(mode);
});
