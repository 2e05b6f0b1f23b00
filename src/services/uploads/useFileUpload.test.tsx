import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { of } from 'rxjs';
import { compressImage } from '@/platform/compressImage';
import { MobileAuthTokenStorage } from '@/services/session/MobileAuthTokenStorage';
import { UploadType } from '@/shared-common/schema.generated';
import { isRestartHeld } from '../updates/holdRestart';
import { useFileUpload } from './useFileUpload';

jest.mock('@/platform/compressImage', () => ({
  compressImage: jest.fn(async (file) => file),
  isWrittenAnew: () => false,
}));

const file = { uri: 'file:///dog.jpg', name: 'dog.jpg', type: 'image/jpeg' };
const confirmed = { fileId: 'f1', fileUrl: 'https://files.example/f1', filePreviewUrl: null };

/** Storage that answers each post with the next status; 0 is a lost connection, and "silence" no answer at all. */
const standInStorage = (statuses: (number | 'silence')[]) => {
  const posted: string[][] = [];
  globalThis.XMLHttpRequest = class {
    status = 0;
    upload: { onprogress?: (event: object) => void } = {};
    onload = () => {};
    onerror = () => {};
    onabort = () => {};
    onloadend = () => {};
    open() {}
    abort() {
      this.onabort();
      this.onloadend();
    }
    send(form: FormData & { keys(): Iterable<string> }) {
      posted.push([...form.keys()]);
      const status = statuses.shift() ?? 204;
      this.upload.onprogress?.({ loaded: 1, total: 4 });
      if (status === 'silence') {
        setTimeout(() => this.upload.onprogress?.({ loaded: 4, total: 4 }), 50_000);
        return;
      }
      this.status = status;
      if (this.status) this.onload();
      else this.onerror();
      this.onloadend();
    }
  } as unknown as typeof XMLHttpRequest;
  return posted;
};

const start = (options: { maxAttempts?: number } = {}) => {
  const operations: string[] = [];
  const link = new ApolloLink(({ operationName = '' }) => {
    operations.push(operationName);
    return of({
      data:
        operationName === 'CreateUploadForm'
          ? {
              createUploadForm: {
                mediaId: `m${operations.length}`,
                form: { url: 'https://storage.example', fields: { key: 'k', policy: 'p' } },
              },
            }
          : { confirmFileUpload: confirmed },
    });
  });
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  const handlers = {
    captureException: jest.fn(),
    onAllRetriesFailed: jest.fn(),
    onUploadStepFailure: jest.fn(),
  };
  const errorNotification = jest.fn();
  const { result } = renderHook(
    () =>
      useFileUpload({
        uploadType: UploadType.ProfilePicture,
        notification: { errorNotification },
        ...handlers,
        ...options,
      }),
    {
      wrapper: ({ children }: PropsWithChildren) => (
        <ApolloProvider client={client}>{children}</ApolloProvider>
      ),
    },
  );
  return { ...handlers, operations, errorNotification, uploadFile: result.current.uploadFile };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('storage refuses twice, then takes the file: a result, and nobody is bothered', async () => {
  const posted = standInStorage([503, 0, 204]);
  const upload = start({ maxAttempts: 5 });
  const onProgress = jest.fn();
  const outcome = upload.uploadFile(file, onProgress);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(posted).toHaveLength(2);
  await act(() => jest.advanceTimersByTimeAsync(4000));

  expect(await outcome).toEqual({ ...confirmed, filePreviewUrl: undefined });
  expect(posted).toEqual(Array(3).fill(['key', 'policy', 'file']));
  expect(onProgress).toHaveBeenLastCalledWith(25);
  expect(upload.onUploadStepFailure.mock.calls.map(([step, { message }, id]) => [step, message, id])).toEqual(
    [
      ['uploadToS3', 'Cannot upload file to S3: Upload failed: 503', 'm1'],
      ['uploadToS3', 'Cannot upload file to S3: Upload failed: network error', 'm2'],
    ],
  );
  expect(upload.captureException).not.toHaveBeenCalled();
  expect(upload.errorNotification).not.toHaveBeenCalled();
});

test('storage falls silent: a minute after the last movement one is told, and may try again', async () => {
  const posted = standInStorage(['silence', 204]);
  const upload = start();
  const outcome = upload.uploadFile(file);
  await act(() => jest.advanceTimersByTimeAsync(50_000 + 59_000));
  expect(upload.errorNotification).not.toHaveBeenCalled();
  expect(isRestartHeld()).toBe(true);
  // Away for ten minutes: no timer has run meanwhile.
  jest.setSystemTime(Date.now() + 600_000);
  await act(() => jest.advanceTimersByTimeAsync(59_000));
  expect(upload.errorNotification).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(await outcome).toBeUndefined();
  expect(isRestartHeld()).toBe(false);
  expect(upload.errorNotification).toHaveBeenCalledTimes(1);

  expect(await act(() => upload.uploadFile(file))).toMatchObject({ fileId: 'f1' });
  expect(posted).toHaveLength(2);
});

test.each([
  ['and storage refuses the file', [503, 204]],
  ['and storage takes the file', [204]],
])(
  'someone signs out meanwhile %s: the next person neither sends it on nor hears of it',
  async (_name, statuses) => {
    const posted = standInStorage(statuses);
    const upload = start({ maxAttempts: 2 });
    const outcome = upload.uploadFile(file, () => {
      MobileAuthTokenStorage.getInstance().sessionNumber += 1;
    });
    await act(() => jest.advanceTimersByTimeAsync(10_000));

    expect(await outcome).toBeUndefined();
    expect(posted).toHaveLength(1);
    expect(upload.operations).toEqual(['CreateUploadForm']);
    expect(upload.errorNotification).not.toHaveBeenCalled();
  },
);

test('a photo that can’t be written anew stays on the phone: it would tell where it was taken', async () => {
  const posted = standInStorage([204]);
  const upload = start();
  jest.mocked(compressImage).mockRejectedValueOnce(new Error('No picture'));
  expect(await upload.uploadFile(file)).toBeUndefined();
  expect([posted, upload.operations]).toEqual([[], []]);
  expect(upload.captureException).toHaveBeenCalledTimes(1);
  expect(upload.errorNotification.mock.calls).toEqual([
    ['mediaUpload:error.imageTypeNotSupported', { i18nVariables: { fileName: 'dog.jpg' } }],
  ]);
});

test.each([
  ['that storage refuses', file, 1, ['Cannot upload file to S3: Upload failed: 403'], ['CreateUploadForm']],
  ['of an unknown kind', { ...file, type: null }, 1, ['Media content type is not defined'], []],
  ['that is never tried', file, 0, [], []],
])('a file %s: one toast, no result', async (_name, refused, maxAttempts, messages, operations) => {
  standInStorage([403]);
  const upload = start({ maxAttempts });
  expect(await act(() => upload.uploadFile(refused))).toBeUndefined();
  expect(upload.operations).toEqual(operations);
  expect(upload.onAllRetriesFailed.mock.calls.map(([{ message }]) => message)).toEqual(messages);
  expect(upload.errorNotification.mock.calls).toEqual([
    ['common:fileUploadError', { i18nVariables: { fileName: 'dog.jpg' } }],
  ]);
});
