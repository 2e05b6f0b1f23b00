import { renderHook, waitFor } from '@testing-library/react-native';
import { pickMedia } from '@/platform/mediaPicker';
import { noMedia } from '../MediaItem';
import { usePhotoPicking } from './usePhotoPicking';

jest.mock('@/platform/mediaPicker', () => ({ pickMedia: jest.fn(async () => []) }));
jest.mock('@/platform/permissions', () => ({ permissions: { checkPhotoLibrary: async () => 'granted' } }));

test('the first press opens the photos, though nobody has read yet what is allowed', async () => {
  const { result } = renderHook(() => usePhotoPicking({ getMedia: () => noMedia, onFileUpload: () => {} }));
  result.current.addPhoto();
  await waitFor(() => expect(pickMedia).toHaveBeenCalledTimes(1));
  await waitFor(() => expect(result.current.isLoading).toBe(false));
});
