import type { FormContract } from '@/mobile-ui-library/form/FormContract';
import { useRegisterFormField } from '@/mobile-ui-library/form/useRegisterFormField';
import { makeImageUrl } from '@/mobile-ui-library/images/imageUrls';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useIsMounted } from '@/mobile-ui-library/useIsMounted';
import { waitUntilOnline } from '@/services/network/waitForNetworkReport';
import { usePhotoUpload } from '@/services/uploads/usePhotoUpload';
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
  const isMounted = useIsMounted();
  const { openMediaPicker, isLoading, sendingPath, sent } = usePhotoUpload({
    uploadType,
    mediaType: 'photo',
    notification: useNotification(),
    waitUntilOnline,
    onUpload: (fileId) => {
      if (isMounted()) setValue(name, fileId, { shouldValidate: true, shouldDirty: true });
    },
  });

  const value = watch(name);
  const key = typeof value === 'string' && value ? value : undefined;
  const stored = key && (getImageUrl?.(key, uploadType) ?? getFileUrl(key));
  const held = sent?.fileId === key ? sent?.path : stored;
  return { openMediaPicker, isLoading, imageUrl: sendingPath ?? held };
};
