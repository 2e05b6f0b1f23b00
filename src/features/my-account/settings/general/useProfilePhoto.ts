import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { watchSession } from '@/services/session/watchSession';
import { usePhotoUpload } from '@/services/uploads/usePhotoUpload';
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
  return usePhotoUpload({
    uploadType: UploadType.ProfilePicture,
    cropping: true,
    forceJpg: true,
    notification,
    waitUntilOnline,
    isAccepted: ({ size }) => {
      const i18nVariables = findExceededLimit(size, MAX_IMAGE_SIZE);
      if (i18nVariables)
        notification.errorNotification('myAccount:profile.userAvatarTooBig', { i18nVariables });
      return !i18nVariables;
    },
    onUpload: async (profileImageId, path) => {
      const isCurrent = watchSession();
      const result = await updateUser({ variables: { input: { profileImageId } } }).catch(() => undefined);
      // The picture on the phone is there before the server has made its copies.
      if (result?.data?.updateUser && isCurrent()) setProfileImage(path);
    },
  });
};
