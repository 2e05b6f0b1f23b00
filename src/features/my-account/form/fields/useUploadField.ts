import { useState } from 'react';
import type { FormContract } from '@/mobile-ui-library/form/FormContract';
import { useRegisterFormField } from '@/mobile-ui-library/form/useRegisterFormField';
import { makeImageUrl } from '@/mobile-ui-library/images/imageUrls';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useIsMounted } from '@/mobile-ui-library/useIsMounted';
import { waitUntilOnline } from '@/services/network/waitForNetworkReport';
import { useFileUpload } from '@/services/uploads/useFileUpload';
import { toLocalFile, useMediaPicker } from '@/services/uploads/useMediaPicker';
import { ImageSize } from '@/shared-common/enums/ImageSize';
import type { UploadType } from '@/shared-common/schema.generated';

export type GetImageUrl = (key: string, uploadType: UploadType) => string | undefined;
type Options = Pick<FormContract, 'name' | 'register' | 'watch' | 'setValue'> & {
  uploadType: UploadType;
  getImageUrl?: GetImageUrl;
};

/** What a stored value shows by itself: an address, or a template of one. A bare id shows nothing. */
const getFileUrl = (key: string) => (key.includes('/') ? makeImageUrl(key, ImageSize.thumb480) : undefined);

/** One photo that is uploaded as soon as it is picked. The form gets the file's id. */
export const useUploadField = ({ name, register, watch, setValue, uploadType, getImageUrl }: Options) => {
  useRegisterFormField({ name, register });
  const notification = useNotification();
  const isMounted = useIsMounted();
  const { uploadFile } = useFileUpload({ uploadType, notification, waitUntilOnline });
  // The picked file on the phone, shown while it is on its way and while the form holds its id.
  const [local, setLocal] = useState<{ path: string; fileId?: string }>();

  const { openMediaPicker, isLoading } = useMediaPicker({
    mediaType: 'photo',
    notification,
    onFile: async (picked) => {
      const { path } = picked;
      setLocal({ path });
      const fileId = (await uploadFile(toLocalFile(picked)))?.fileId;
      if (!isMounted()) return;
      setLocal(fileId ? { path, fileId } : undefined);
      if (fileId) setValue(name, fileId, { shouldValidate: true });
    },
  });

  const value = watch(name);
  const key = typeof value === 'string' && value ? value : undefined;
  const isLocal = local && (isLoading || local.fileId === key);
  const stored = key && (getImageUrl?.(key, uploadType) ?? getFileUrl(key));
  return { openMediaPicker, isLoading, imageUrl: isLocal ? local.path : stored };
};
