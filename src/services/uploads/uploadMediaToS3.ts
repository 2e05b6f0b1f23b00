/*
 * Turns every failure of a form post, a refusing status included, into a `MediaUploadError`.
 */
import { type PostedForm, postForm } from '@/platform/postForm';
import { messageOf } from '@/shared-common/messageOf';
import { MediaUploadError } from './MediaUploadError';

/** Posts a file to object storage. Reports the percentage sent. */
export const uploadMediaToS3 = async (form: PostedForm, onProgress?: (percentage: number) => void) => {
  try {
    // A part of 0.25 is reported as 25.
    const status = await postForm(form, onProgress && ((part) => onProgress(part * 100)));
    // Thrown inside the `try`, so that a status such as 403 is wrapped like a failed connection.
    if (status < 200 || status > 299) throw new Error(`Upload failed: ${status}`);
  } catch (failure) {
    throw new MediaUploadError(`Cannot upload file to S3: ${messageOf(failure)}`);
  }
};
