import type { LocalFile } from '@/platform/postForm';
import { messageOf } from '@/shared-common/messageOf';
import type { UploadType } from '@/shared-common/schema.generated';
import { watchSession } from '../session/watchSession';
import { holdRestart } from '../updates/holdRestart';
import { MediaUploadError } from './MediaUploadError';
import { removePlace } from './removePlace';
import { retryFunctionOnError } from './retryFunctionOnError';
import { type StepHandlers, uploadOnce } from './uploadOnce';
import { useConfirmFileUploadMutation, useCreateUploadFormMutation } from './uploads.generated';

type Options = StepHandlers & {
  uploadType: UploadType;
  notification: {
    errorNotification: (key: string, options: { i18nVariables: Record<string, unknown> }) => void;
  };
  maxAttempts?: number;
  /** Waited for before each attempt. Its failure counts as online. */
  waitUntilOnline?: () => Promise<unknown>;
  captureException?: (error: Error) => void;
  onAllRetriesFailed?: (error: Error) => void;
};

/** Sends files to the operator. A failed upload yields nothing, and the user has been told. */
export const useFileUpload = ({
  uploadType,
  notification,
  maxAttempts = 1,
  waitUntilOnline,
  captureException,
  onAllRetriesFailed,
  ...handlers
}: Options) => {
  const [createForm] = useCreateUploadFormMutation();
  const [confirm] = useConfirmFileUploadMutation();

  const upload = async (file: LocalFile, onProgress?: (percentage: number) => void) => {
    const isCurrent = watchSession();
    const i18nVariables = { fileName: file.name };
    const content = await removePlace(file).catch((failure: unknown) => {
      captureException?.(new MediaUploadError(`Cannot rewrite the photo: ${messageOf(failure)}`));
    });
    // Whoever uses the app by now has sent nothing.
    if (!isCurrent()) return undefined;
    if (!content) {
      // Sent as it is, it would tell where it was taken.
      notification.errorNotification('mediaUpload:error.imageTypeNotSupported', { i18nVariables });
      return undefined;
    }
    const { result, error } = await retryFunctionOnError({
      maxAttempts,
      waitUntilOnline,
      fn: () => uploadOnce(content, { uploadType, createForm, confirm, onProgress, isCurrent, ...handlers }),
    });
    if (result) return result;
    if (!isCurrent()) return undefined;
    if (error) {
      captureException?.(new MediaUploadError(`Upload file unknown error: ${error.message}`));
      onAllRetriesFailed?.(error);
    }
    notification.errorNotification('common:fileUploadError', { i18nVariables });
    return undefined;
  };

  const uploadFile = (...sent: Parameters<typeof upload>) => {
    const release = holdRestart(() => true);
    return upload(...sent).finally(release);
  };
  return { uploadFile };
};
