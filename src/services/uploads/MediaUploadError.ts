export class MediaUploadError extends Error {
  name = 'MediaUploadError';
}

export const messageOf = (failure: unknown) => (failure instanceof Error ? failure.message : String(failure));
