import { useState } from 'react';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useFileUpload } from '@/services/uploads/useFileUpload';
import { toLocalFile, useMediaPicker } from '@/services/uploads/useMediaPicker';
import { waitUntilOnline } from '@/services/uploads/waitForBrowserOnline';
import { UploadType } from '@/shared-common/schema.generated';

type Options = { initialPhotoUri?: string; onUpload: (fileId: string) => void };

/** Uploads a photo as soon as it is picked. */
export const usePetParentPhotoUpload = ({ initialPhotoUri, onUpload }: Options) => {
  const notification = useNotification();
  const [previewUri, setPreviewUri] = useState(initialPhotoUri);
  const { uploadFile } = useFileUpload({
    uploadType: UploadType.BreederMedia,
    notification,
    waitUntilOnline,
  });
  const { openMediaPicker, isLoading } = useMediaPicker({
    mediaType: 'photo',
    forceJpg: true,
    notification,
    onFile: async (picked) => {
      setPreviewUri(picked.path);
      const fileId = (await uploadFile(toLocalFile(picked)))?.fileId;
      if (fileId) onUpload(fileId);
      else setPreviewUri(undefined);
    },
  });
  return { previewUri, isLoading, openPicker: openMediaPicker };
};
