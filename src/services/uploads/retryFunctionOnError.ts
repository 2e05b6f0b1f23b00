import { pause } from '@/platform/pause';
import { MediaUploadError } from './MediaUploadError';

type Options<TResult> = {
  maxAttempts: number;
  waitUntilOnline?: () => Promise<unknown>;
  fn: () => Promise<TResult>;
};

/** Tries until it works or the attempts run out, with pauses of 2, 4, 8 … seconds. Yields the result or the last error. */
export const retryFunctionOnError = async <TResult>({
  maxAttempts,
  waitUntilOnline,
  fn,
}: Options<TResult>): Promise<{ result?: TResult; error?: Error }> => {
  let error: Error | undefined;
  for (let attempt = 0; attempt < maxAttempts; attempt += 1) {
    if (attempt > 0) await pause(1000 * 2 ** attempt);
    await waitUntilOnline?.().catch(() => {});
    try {
      return { result: await fn() };
    } catch (failure) {
      error =
        failure instanceof Error
          ? failure
          : new MediaUploadError(`Upload file unknown error: ${JSON.stringify(failure)}`);
    }
  }
  return { error };
};
