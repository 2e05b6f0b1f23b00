import { use } from 'react';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { openSettings } from '@/platform/openSettings';
import { showAlert } from '@/platform/showAlert';
import { PermissionsContext } from '@/services/permissions/PermissionsContext';
import { toLocalFile, useMediaPicker } from '@/services/uploads/useMediaPicker';
import { t } from '@/translations/i18n';
import { loadFiles } from './loadFiles';
import type { MediaItem, MediaValue } from './MediaItem';
import { findPhotoAccessTip, nextPhotoStep } from './photoAccess';

type Options = {
  /** The media as they are by then: much can happen while the picker is open. */
  getMedia: () => MediaValue;
  onFileUpload: (files: MediaItem[]) => void;
};

/** Adds a photo, once the app may see the device's photos. */
export const usePhotoPicking = ({ getMedia, onFileUpload }: Options) => {
  const notification = useNotification();
  const { photoLibraryPermission: status, requestPhotoLibraryPermission } = use(PermissionsContext);
  const { openMediaPicker, isLoading } = useMediaPicker({
    mediaType: 'photo',
    forceJpg: true,
    notification,
    onFile: (picked) => {
      const file = { ...toLocalFile(picked), lastModified: picked.creationDate };
      const { items, refusals } = loadFiles([file], getMedia());
      for (const { key, i18nVariables } of refusals) notification.errorNotification(key, { i18nVariables });
      if (items.length) onFileUpload(items);
    },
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

  return {
    isLoading,
    accessTip: findPhotoAccessTip(status),
    addPhoto: () => steps[nextPhotoStep(status, false)](),
    seeMorePhotos: () => steps[nextPhotoStep(status, true)](),
  };
};
