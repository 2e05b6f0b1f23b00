/*
 * Ties the general photo upload to the pet parent's form: the file id goes to onUpload, the local
 * path to the preview.
 */
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { usePhotoUpload } from '@/services/uploads/usePhotoUpload';
import { waitUntilOnline } from '@/services/uploads/waitForBrowserOnline';
import { UploadType } from '@/shared-common/schema.generated';

type Options = { initialPhotoUri?: string; onUpload: (fileId: string) => void };

/** Shows the photo that the form holds, or the one that is on its way there. */
export const usePetParentPhotoUpload = ({ initialPhotoUri, onUpload }: Options) => {
  const { openMediaPicker, isLoading, sendingPath, sent } = usePhotoUpload({
    uploadType: UploadType.BreederMedia,
    mediaType: 'photo',
    forceJpg: true,
    notification: useNotification(),
    waitUntilOnline,
    onUpload,
  });
  // The photo being sent comes before the last one sent, and the stored one shows only while there
  // is neither.
  return {
    previewUri: sendingPath ?? sent?.path ?? initialPhotoUri,
    isLoading,
    openPicker: openMediaPicker,
  };
};
