import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { of } from 'rxjs';
import { pickMedia } from '@/platform/mediaPicker';
import { postForm } from '@/platform/postForm';
import { UploadType } from '@/shared-common/schema.generated';
import { usePhotoUpload } from './usePhotoUpload';

jest.mock('@/platform/compressImage', () => ({ isWrittenAnew: () => true }));
jest.mock('@/platform/mediaPicker', () => ({ pickMedia: jest.fn() }));
jest.mock('@/platform/postForm', () => ({ postForm: jest.fn() }));

const form = { url: 'https://storage.example', fields: {} };
const link = new ApolloLink(({ operationName }) =>
  of({
    data:
      operationName === 'CreateUploadForm'
        ? { createUploadForm: { mediaId: 'm', form } }
        : {
            confirmFileUpload: { fileId: 'first', fileUrl: 'https://files.example/1', filePreviewUrl: null },
          },
  }),
);
const client = new ApolloClient({ link, cache: new InMemoryCache() });
const wrapper = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

test('a photo that is refused, or lost on its way, leaves the one before it in its place', async () => {
  const onUpload = jest.fn();
  const { result } = renderHook(
    () =>
      usePhotoUpload({
        uploadType: UploadType.ProfilePicture,
        notification: { errorNotification: jest.fn() },
        isAccepted: ({ size = 0 }) => size < 100,
        onUpload,
      }),
    { wrapper },
  );
  const pick = async (path: string, { size = 1, status = 204 } = {}) => {
    jest.mocked(pickMedia).mockResolvedValue([{ path, size, mime: 'image/jpeg', isReadable: true }]);
    jest.mocked(postForm).mockResolvedValue(status);
    await act(() => result.current.openMediaPicker());
    const { sent, sendingPath, isLoading } = result.current;
    expect({ sendingPath, isLoading }).toEqual({ sendingPath: undefined, isLoading: false });
    return sent?.path;
  };
  expect(await pick('lost.jpg', { status: 503 })).toBeUndefined();
  expect(await pick('good.jpg')).toBe('good.jpg');
  expect(await pick('lost.jpg', { status: 503 })).toBe('good.jpg');
  expect(await pick('huge.jpg', { size: 100 })).toBe('good.jpg');
  expect(postForm).toHaveBeenCalledTimes(3);
  expect(onUpload.mock.calls).toEqual([['first', 'good.jpg']]);
});
