import { type PropsWithChildren, useEffect, useState } from 'react';
import { appState } from '@/platform/appState';
import { marketingMessages } from '@/platform/marketingMessages';
import { permissions } from '@/platform/permissions';
import { firstScreenIsShown } from '@/platform/startIsOver';
import { type PermissionStatuses, PermissionsContext, unknownPermissions } from './PermissionsContext';

/** Knows what the user allows, and looks again whenever the app comes back from the system's settings. */
export const PermissionsContextController = ({ children }: PropsWithChildren) => {
  const [statuses, setStatuses] = useState(unknownPermissions);
  const [isLoading, setIsLoading] = useState(true);

  const keep = (changed: Partial<PermissionStatuses>) => setStatuses((known) => ({ ...known, ...changed }));

  useEffect(() => {
    const check = async () => {
      setIsLoading(true);
      // None waits for another: the kit that may have to tell of pushes comes late.
      await Promise.all([
        marketingMessages
          .getPushPermissionStatus()
          .then((notificationsPermission) => keep({ notificationsPermission })),
        permissions.checkLocation().then((locationPermission) => keep({ locationPermission })),
        permissions.checkPhotoLibrary().then((photoLibraryPermission) => keep({ photoLibraryPermission })),
      ]);
      setIsLoading(false);
    };
    // After a failed check the last statuses hold until the next one.
    const checkQuietly = () => check().catch(() => {});
    firstScreenIsShown().then(checkQuietly);
    return appState.onChange((state) => {
      if (state === 'active') checkQuietly();
    });
  }, []);

  const value = {
    ...statuses,
    isLoading,
    requestLocationPermission: async () => {
      const locationPermission = await permissions.requestLocation();
      keep({ locationPermission });
      return locationPermission;
    },
    requestNotificationsPermission: async () => {
      const notificationsPermission = await marketingMessages.showPromptForPushNotifications({
        ios: { sound: true, badge: true },
      });
      keep({ notificationsPermission });
      return notificationsPermission;
    },
    requestPhotoLibraryPermission: async () => {
      const photoLibraryPermission = await permissions.requestPhotoLibrary();
      keep({ photoLibraryPermission });
      return photoLibraryPermission;
    },
  };

  return <PermissionsContext value={value}>{children}</PermissionsContext>;
};
