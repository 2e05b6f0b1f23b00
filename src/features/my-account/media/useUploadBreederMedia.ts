import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { SessionEndedError } from '@/services/session/errors';
import { watchSession } from '@/services/session/watchSession';
import { useFileUpload } from '@/services/uploads/useFileUpload';
import { waitUntilOnline } from '@/services/uploads/waitUntilOnline';
import { useSetUserBreederMediaMutation } from '@/services/user/user.generated';
import { UploadType } from '@/shared-common/schema.generated';
import { FileState, type MediaItem, type MediaValue } from './MediaItem';
import { updateMediaWithChanges } from './mediaOperations';
import { syncUpload } from './syncUpload';

const MAX_SINGLE_UPLOAD_RETRY_ATTEMPTS = 5;

type Options = {
  notification: ReturnType<typeof useNotification>;
  modifyMedia: (changed: Partial<MediaValue>) => void;
};

const getFileIds = (items: MediaItem[]) => items.flatMap(({ fileId }) => fileId || []);

/** Brings the media of the profile to the server, and then their order. Yields them as they are there. */
export const useUploadBreederMedia = ({ notification, modifyMedia }: Options) => {
  const { uploadFile } = useFileUpload({
    uploadType: UploadType.BreederMedia,
    notification,
    waitUntilOnline,
    maxAttempts: MAX_SINGLE_UPLOAD_RETRY_ATTEMPTS,
  });
  const [setUserBreederMedia] = useSetUserBreederMediaMutation({
    onError: notification.graphqlErrorNotification,
  });

  return async (media: MediaValue): Promise<MediaValue> => {
    const isCurrent = watchSession();
    const results = await syncUpload(media, { uploadFile, modifyMedia });
    // Whoever has signed in meanwhile would get these photos in place of their own.
    if (!isCurrent()) throw new SessionEndedError();
    const merged = updateMediaWithChanges(media, { images: results, videos: results });
    const input = { images: getFileIds(merged.images), videos: getFileIds(merged.videos) };
    const { error } = await setUserBreederMedia({ variables: { input } });
    if (results.some(({ fileState }) => fileState !== FileState.Uploaded))
      notification.errorNotification('myAccount:mediaUploadForm.error.uploadingMediaFailed');
    if (error) throw error;
    return merged;
  };
};
