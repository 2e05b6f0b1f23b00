import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { of } from 'rxjs';
import { FileState, type MediaItem } from './MediaItem';
import { useUploadBreederMedia } from './useUploadBreederMedia';

let mockFileIds: Record<string, string> = {};
jest.mock('@/services/uploads/useFileUpload', () => ({
  useFileUpload: () => ({
    uploadFile: async ({ name }: { name: string }, onProgress: (percentage: number) => void) => {
      onProgress(100);
      return mockFileIds[name] && { fileId: mockFileIds[name] };
    },
  }),
}));

const picked = (name: string): MediaItem => ({
  fileType: 'IMAGE',
  fileState: FileState.Selected,
  internalId: name,
  file: { uri: name, name },
});

test.each([
  ['all are there', { a: '1', b: '2' }, ['1', '2'], 'uploadSuccess', undefined],
  ['one is missing', { b: '2' }, ['2'], 'error.uploadingMediaFailed', /^Some files.*"internalId":"a"/],
])('%s: stored, read anew, then told', async (_name, fileIds, images, told, report) => {
  mockFileIds = fileIds;
  const steps: unknown[] = [];
  const link = new ApolloLink(({ variables }) => {
    steps.push(variables.input.images);
    return of({ data: { setUserBreederMedia: true } });
  });
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  const tell = (key: string) => steps.push(key.replace('myAccount:mediaUploadForm.', ''));
  const captureException = jest.fn();
  const onProgress = jest.fn();
  const { result } = renderHook(
    () =>
      useUploadBreederMedia({
        notification: {
          successNotification: tell,
          errorNotification: tell,
          warningNotification: tell,
          graphqlErrorNotification: () => {},
          removeErrors: () => {},
        },
        modifyMedia: () => {},
        showSuccessMessage: true,
        refetchBreederMedia: async () => {
          steps.push('read anew');
          return undefined;
        },
        captureException,
        onProgress,
      }),
    {
      wrapper: ({ children }: PropsWithChildren) => (
        <ApolloProvider client={client}>{children}</ApolloProvider>
      ),
    },
  );
  await act(() => result.current({ images: [picked('a'), picked('b')], videos: [] }));
  expect(steps).toEqual([images, 'read anew', told]);
  expect(onProgress.mock.calls).toEqual([[{ image_a: 100 }], [{ image_b: 100 }]]);
  expect(captureException.mock.calls.map(([{ message }]) => message)).toEqual(
    report ? [expect.stringMatching(report)] : [],
  );
});
