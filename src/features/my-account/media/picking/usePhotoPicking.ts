import { use } from 'react';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { makeRandomId } from '@/platform/makeRandomId';
import { openSettings } from '@/platform/openSettings';
import { permissions } from '@/platform/permissions';
import { showAlert } from '@/platform/showAlert';
import { PermissionsContext } from '@/services/permissions/PermissionsContext';
import { toLocalFile, useMediaPicker } from '@/services/uploads/useMediaPicker';
import { t } from '@/translations/i18n';
import { FileSource, type MediaItem, type MediaValue } from '../MediaItem';
import { findPhotoAccessTip, nextPhotoStep } from './photoAccess';
import { useHandleFileLoad } from './useHandleFileLoad';

type Options = {
  /** The media as they are by then: much can happen while the picker is open. */
  getMedia: () => MediaValue;
  onFileUpload: (files: MediaItem[]) => void;
};

/** Adds a photo, once the app may see the device's photos. */
export const usePhotoPicking = ({ getMedia, onFileUpload }: Options) => {
  const notification = useNotification();
  const {
    isLoading: isStatusAwaited,
    photoLibraryPermission: status,
    requestPhotoLibraryPermission,
  } = use(PermissionsContext);
  const { handleFileLoad } = useHandleFileLoad({
    getMedia,
    fileSource: FileSource.Media,
    onFileUpload,
    generateInternalId: makeRandomId,
    makeResult: ({ uri }) => uri,
    errorNotification: notification.errorNotification,
  });
  const { openMediaPicker, isLoading } = useMediaPicker({
    mediaType: 'photo',
    forceJpg: true,
    notification,
    onFile: (picked) => handleFileLoad([{ ...toLocalFile(picked), lastModified: picked.creationDate }]),
  });

  const explain = () =>
    showAlert(
      t('addListing:mediaLibraryPermissions.requestAlert.title'),
      t('addListing:mediaLibraryPermissions.requestAlert.description'),
      [
        { text: t('common:managePermissions'), onPress: openSettings },
        {
          text: t('common:cancel'),
          style: 'cancel',
          onPress: () => {
            if (status !== 'limited')
              notification.errorNotification(
                'addListing:mediaLibraryPermissions.requestAlert.notAllowedError',
              );
          },
        },
      ],
    );
  const steps = { request: requestPhotoLibraryPermission, explain, pick: openMediaPicker };
  const addPhoto = async () => {
    // A press may come before the status has been read.
    const known = isStatusAwaited ? await permissions.checkPhotoLibrary().catch(() => status) : status;
    await steps[nextPhotoStep(known, false)]();
  };

  return {
    isLoading,
    accessTip: findPhotoAccessTip(status),
    addPhoto,
    seeMorePhotos: () => steps[nextPhotoStep(status, true)](),
  };
};
