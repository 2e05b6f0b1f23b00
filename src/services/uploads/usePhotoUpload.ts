import { useState } from 'react';
import { watchSession } from '../session/watchSession';
import { useFileUpload } from './useFileUpload';
import { type PickedFile, toLocalFile, useMediaPicker } from './useMediaPicker';

type Picker = Omit<Parameters<typeof useMediaPicker>[0], 'onFile'>;
type Upload = Pick<Parameters<typeof useFileUpload>[0], 'uploadType' | 'waitUntilOnline'>;
type Options = Picker &
  Upload & {
    /** Says no, and tells the user why, before anything is sent. */
    isAccepted?: (photo: PickedFile) => boolean;
    onUpload: (fileId: string, path: string) => unknown;
  };

/** Lets the user pick one photo and uploads it at once. Loading lasts until `onUpload` is done, too. */
export const usePhotoUpload = ({
  uploadType,
  notification,
  waitUntilOnline,
  isAccepted = () => true,
  onUpload,
  ...picker
}: Options) => {
  const [sendingPath, setSendingPath] = useState<string>();
  const [sent, setSent] = useState<{ path: string; fileId: string }>();
  const { uploadFile } = useFileUpload({ uploadType, notification, waitUntilOnline });

  const { openMediaPicker, isLoading } = useMediaPicker({
    ...picker,
    notification,
    onFile: async (photo) => {
      if (!isAccepted(photo)) return;
      const { path } = photo;
      const isCurrent = watchSession();
      setSendingPath(path);
      const fileId = (await uploadFile(toLocalFile(photo)))?.fileId;
      if (fileId && isCurrent()) {
        setSent({ path, fileId });
        await onUpload(fileId, path);
      }
      setSendingPath(undefined);
    },
  });
  return {
    openMediaPicker,
    isLoading,
    /** Where the phone has the photo that is on its way. */
    sendingPath,
    /** The last one that has arrived: one that fails changes nothing. */
    sent,
  };
};
