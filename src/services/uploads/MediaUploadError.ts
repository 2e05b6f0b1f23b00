/**
 * Carries its own name, so its text starts with `MediaUploadError` instead of `Error`.
 */
export class MediaUploadError extends Error {
  name = 'MediaUploadError';
}
