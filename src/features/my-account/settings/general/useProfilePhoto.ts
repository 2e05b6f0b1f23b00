import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { watchSession } from '@/services/session/watchSession';
import { useFileUpload } from '@/services/uploads/useFileUpload';
import { toLocalFile, useMediaPicker } from '@/services/uploads/useMediaPicker';
import { waitUntilOnline } from '@/services/uploads/waitForBrowserOnline';
import { useUser } from '@/services/user/useUser';
import { UploadType } from '@/shared-common/schema.generated';
import { findExceededLimit, MAX_IMAGE_SIZE } from '@/shared-common/uploadLimits';

/** Exchanges the user's picture. Every screen that shows it follows at once. */
export const useProfilePhoto = () => {
  const notification = useNotification();
  const { updateUser, setProfileImage } = useUser({
    update: {
      onError: notification.graphqlErrorNotification,
      onCompleted: () => notification.successNotification('myAccount:profile.userImageHasBeenChanged'),
    },
  });
  const { uploadFile } = useFileUpload({
    uploadType: UploadType.ProfilePicture,
    notification,
    waitUntilOnline,
  });

  return useMediaPicker({
    cropping: true,
    forceJpg: true,
    notification,
    onFile: async (picked) => {
      const i18nVariables = findExceededLimit(picked.size, MAX_IMAGE_SIZE);
      if (i18nVariables) {
        notification.errorNotification('myAccount:profile.userAvatarTooBig', { i18nVariables });
        return;
      }
      const isCurrent = watchSession();
      const profileImageId = (await uploadFile(toLocalFile(picked)))?.fileId;
      if (!profileImageId) return;
      const result = await updateUser({ variables: { input: { profileImageId } } }).catch(() => undefined);
      // The picture on the phone is there before the server has made its copies.
      if (result?.data?.updateUser && isCurrent()) setProfileImage(picked.path);
    },
  });
};
