import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useStoreSurely } from '@/services/lost-answers/useStoreSurely';
import { usePhotoUpload } from '@/services/uploads/usePhotoUpload';
import { waitUntilOnline } from '@/services/uploads/waitForBrowserOnline';
import { useUser } from '@/services/user/useUser';
import { UploadType } from '@/shared-common/schema.generated';
import { findExceededLimit, MAX_IMAGE_SIZE } from '@/shared-common/uploadLimits';

/** Exchanges the user's picture. Every screen that shows it follows at once. */
export const useProfilePhoto = () => {
  const notification = useNotification();
  const { updateUser, setProfileImage } = useUser();
  const { storeSurely } = useStoreSurely();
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
      try {
        await storeSurely(
          () => updateUser({ variables: { input: { profileImageId } } }),
          ({ profileImage }) => profileImage?.id === profileImageId,
        );
        notification.successNotification('myAccount:profile.userImageHasBeenChanged');
        // The picture on the phone is there before the server has made its copies.
        setProfileImage(path);
      } catch (failure) {
        notification.graphqlErrorNotification(failure);
      }
    },
  });
};
