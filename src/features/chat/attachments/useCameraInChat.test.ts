import { renderHook, waitFor } from '@testing-library/react-native';
import { keyValueStore } from '@/platform/keyValueStore';
import { PHOTO_BEING_TAKEN_KEY } from '../chatStorageKeys';
import { useCameraInChat } from './useCameraInChat';

const mockUpload = jest.fn();
const mockChannel = { id: '' };
jest.mock('@/platform/chatKit', () => ({
  useChannelContext: () => ({ channel: mockChannel }),
  useChatContext: () => ({ client: { userID: 'ann' } }),
  useMessageInputContext: () => ({ uploadNewFile: mockUpload }),
}));
const mockPhoto = { uri: 'file:///new.jpeg', name: 'new.jpeg', type: 'image/jpeg', size: 7 };
jest.mock('@/platform/cameraPhoto', () => ({ findCameraPhoto: async () => mockPhoto }));

test('the photo of a run that has ended is attached once its conversation is open again, and only once', async () => {
  const note = { userId: 'ann', channelId: 'moss', since: 0 };
  await keyValueStore.setItem(PHOTO_BEING_TAKEN_KEY, JSON.stringify(note));
  for (const id of ['poppy', 'moss', 'moss']) {
    mockChannel.id = id;
    renderHook(useCameraInChat);
  }
  await waitFor(() => expect(mockUpload.mock.calls).toEqual([[mockPhoto]]));
});
