import { equal } from '@wry/equality';
import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { isRefusal } from '@/services/graphql/serverErrors';
import { SessionEndedError } from '@/services/session/sessionErrors';
import { watchSession } from '@/services/session/watchSession';
import { MediaUploadError } from '@/services/uploads/MediaUploadError';
import { useFileUpload } from '@/services/uploads/useFileUpload';
import { useSetUserBreederMediaMutation } from '@/services/user/user.generated';
import { UploadType } from '@/shared-common/schema.generated';
import type { MediaItem, MediaValue } from './MediaItem';
import { updateMediaWithChanges } from './mediaOperations';
import { filterMediaToUpload, filterUploadedMedia } from './mediaStates';
import { type ProgressReport, syncUpload, uploadImage, uploadVideo } from './uploadProfileMedia';

const MAX_SINGLE_UPLOAD_RETRY_ATTEMPTS = 5;

type Options = {
  notification: ReturnType<typeof useNotification>;
  modifyMedia: (changed: Partial<MediaValue>) => void;
  /** Waited for before each attempt. */
  waitUntilOnline?: () => Promise<unknown>;
  onProgress?: (report: ProgressReport) => void;
  captureException?: (error: Error) => void;
  showSuccessMessage?: boolean;
  /** Waited for after the list was sent: it tells what is stored when the answer gets lost. */
  refetchBreederMedia?: () => Promise<MediaValue | undefined>;
};

const getFileIds = (items: MediaItem[]) => items.flatMap(({ fileId }) => fileId || []);
const toInput = ({ images, videos }: MediaValue) => ({
  images: getFileIds(images),
  videos: getFileIds(videos),
});

/** Brings the media of the profile to the server, and then their order. Yields them as they are there. */
export const useUploadBreederMedia = ({
  notification,
  modifyMedia,
  waitUntilOnline,
  onProgress,
  captureException,
  showSuccessMessage = false,
  refetchBreederMedia,
}: Options) => {
  const { uploadFile } = useFileUpload({
    uploadType: UploadType.BreederMedia,
    notification,
    captureException,
    waitUntilOnline,
    maxAttempts: MAX_SINGLE_UPLOAD_RETRY_ATTEMPTS,
  });
  const [setUserBreederMedia] = useSetUserBreederMediaMutation();

  const tellOutcome = (results: MediaItem[], isStored: boolean) => {
    if (results.every(filterUploadedMedia)) {
      if (showSuccessMessage && isStored)
        notification.successNotification('myAccount:mediaUploadForm.uploadSuccess');
      return;
    }
    const missing = results.filter(({ fileId }) => !fileId).map((result) => JSON.stringify(result));
    captureException?.(new MediaUploadError(`Some files hasn't been upload, files: ${missing.join(',')}`));
    notification.errorNotification('myAccount:mediaUploadForm.error.uploadingMediaFailed');
  };

  return async (media: MediaValue): Promise<MediaValue> => {
    const isCurrent = watchSession();
    const waiting = {
      images: media.images.filter(filterMediaToUpload),
      videos: media.videos.filter(filterMediaToUpload),
    };
    const reports = { modifyMedia, onProgress };
    const results = await syncUpload(waiting, {
      modifyMedia,
      uploadImage: uploadImage({ uploadFile, ...reports }),
      uploadVideo: uploadVideo({ uploadFile, ...reports }),
    });
    // Whoever has signed in meanwhile would get these photos in place of their own.
    if (!isCurrent()) throw new SessionEndedError();
    const merged = updateMediaWithChanges(media, { images: results, videos: results });
    const input = toInput(merged);
    const failure = await setUserBreederMedia({ variables: { input } }).then(
      () => undefined,
      (error: unknown) => error,
    );
    const held = await refetchBreederMedia?.();
    if (!isCurrent()) throw new SessionEndedError();
    const isStored = !failure || (!isRefusal(failure) && held !== undefined && equal(toInput(held), input));
    if (!isStored) notification.graphqlErrorNotification(failure);
    tellOutcome(results, isStored);
    if (!isStored) throw failure;
    return merged;
  };
};
