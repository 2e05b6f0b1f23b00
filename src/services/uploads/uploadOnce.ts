/*
 * Takes one file through three steps in a fixed order: create a form, post the file with it,
 * confirm. The `mediaId` from the first step ties the others to it. Every step runs through the
 * same wrapper, which checks the session and reports failures, and the first failure ends the
 * attempt. Nothing is retried here.
 */
import type { LocalFile } from '@/platform/postForm';
import { messageOf } from '@/shared-common/messageOf';
import type { UploadType } from '@/shared-common/schema.generated';
import { SessionEndedError } from '../session/sessionErrors';
import { MediaUploadError } from './MediaUploadError';
import { uploadMediaToS3 } from './uploadMediaToS3';
import type {
  ConfirmFileUploadMutation,
  CreateUploadFormMutation,
  useConfirmFileUploadMutation,
  useCreateUploadFormMutation,
} from './uploads.generated';

export const UploadStep = {
  CreateForm: 'createForm',
  UploadToS3: 'uploadToS3',
  Confirm: 'confirm',
} as const;
/**
 * Shares the name of the constant, so that one import serves as both value and type.
 */
export type UploadStep = (typeof UploadStep)[keyof typeof UploadStep];

export type UploadResult = { fileId: string; fileUrl: string; filePreviewUrl?: string };

export type StepHandlers = {
  onUploadStepSuccess?: (step: UploadStep, mediaId: string) => void;
  /**
   * The id is absent when creating the form fails, as there is none yet.
   */
  onUploadStepFailure?: (step: UploadStep, error: Error, mediaId?: string) => void;
};

type Options = StepHandlers & {
  uploadType: UploadType;
  createForm: ReturnType<typeof useCreateUploadFormMutation>[0];
  confirm: ReturnType<typeof useConfirmFileUploadMutation>[0];
  onProgress?: (percentage: number) => void;
  /** Whether the person who sends the file still uses the app. */
  isCurrent: () => boolean;
};

/**
 * An answer without an id or an address can't be used, so it ends the attempt here and not halfway
 * through the post. Missing fields give an empty record.
 */
const readForm = (data: CreateUploadFormMutation | null | undefined, uploadType: UploadType) => {
  const { mediaId, form } = data?.createUploadForm ?? {};
  if (!mediaId || !form?.url) throw new MediaUploadError(`Upload form for ${uploadType} is empty`);
  return { mediaId, url: form.url, fields: { ...form.fields } as Record<string, string> };
};

const readResult = (data: ConfirmFileUploadMutation | null | undefined): UploadResult => {
  const { fileId, fileUrl, filePreviewUrl } = data?.confirmFileUpload ?? {};
  if (!fileId || !fileUrl) throw new MediaUploadError('Upload confirm file is empty');
  // The API may send null for the preview, while the result type knows only a missing one.
  return { fileId, fileUrl, filePreviewUrl: filePreviewUrl ?? undefined };
};

/** One whole attempt: the API hands out a form, storage takes the file, the API takes note of it. */
export const uploadOnce = async (file: LocalFile, options: Options): Promise<UploadResult> => {
  const { uploadType, createForm, confirm, onProgress, isCurrent } = options;
  const { onUploadStepSuccess, onUploadStepFailure } = options;
  const contentType = file.type;
  // Checked before the first step, so this failure reaches the caller but no step handler.
  if (!contentType) throw new MediaUploadError('Media content type is not defined');

  const runStep = async <TResult>(step: UploadStep, job: () => Promise<TResult>, mediaId?: string) => {
    // Stands outside the `try`: an ended session isn't reported as a failed step. It is checked
    // before each step, so a step already under way runs to its end.
    if (!isCurrent()) throw new SessionEndedError();
    try {
      return await job();
    } catch (failure) {
      // The handler gets an `Error` even if something else was thrown; the caller still gets the
      // original value.
      const error = failure instanceof Error ? failure : new MediaUploadError(String(failure));
      onUploadStepFailure?.(step, error, mediaId);
      throw failure;
    }
  };

  // Splits off the id, so that `form` holds just the address and the fields that the post needs.
  const { mediaId, ...form } = await runStep(UploadStep.CreateForm, async () => {
    const { data } = await createForm({ variables: { input: { uploadType, contentType } } }).catch(
      (failure) => {
        throw new MediaUploadError(`Cannot create upload form for ${uploadType}: ${messageOf(failure)}`);
      },
    );
    // Read within the step, so that an empty form is reported as a failure of `createForm`.
    return readForm(data, uploadType);
  });
  // Called outside `runStep`: a handler that throws here rejects the attempt, but isn't reported
  // as a failed step.
  onUploadStepSuccess?.(UploadStep.CreateForm, mediaId);

  await runStep(UploadStep.UploadToS3, () => uploadMediaToS3({ ...form, file }, onProgress), mediaId);
  onUploadStepSuccess?.(UploadStep.UploadToS3, mediaId);

  // Storage already has the file at this point, yet the attempt still fails if the API doesn't
  // confirm it with an id and an address.
  const result = await runStep(
    UploadStep.Confirm,
    async () => readResult((await confirm({ variables: { input: { mediaId } } })).data),
    mediaId,
  );
  onUploadStepSuccess?.(UploadStep.Confirm, mediaId);
  return result;
};
