import { createContext } from 'react';
import type { PushPermissionStatus } from '@/platform/MarketingMessageService';
import type { PermissionStatus } from '@/platform/permissionStatus';

export type PermissionStatuses = {
  locationPermission: PermissionStatus;
  notificationsPermission: PushPermissionStatus;
  photoLibraryPermission: PermissionStatus;
};
export type Permissions = PermissionStatuses & {
  /** True while the statuses are read. */
  isLoading: boolean;
  requestLocationPermission: () => Promise<PermissionStatus | undefined>;
  requestNotificationsPermission: () => Promise<PushPermissionStatus | undefined>;
  requestPhotoLibraryPermission: () => Promise<PermissionStatus | undefined>;
};

export const unknownPermissions: PermissionStatuses = {
  locationPermission: 'unavailable',
  notificationsPermission: 'notDetermined',
  photoLibraryPermission: 'unavailable',
};

const doNothing = async () => undefined;

export const PermissionsContext = createContext<Permissions>({
  ...unknownPermissions,
  isLoading: true,
  requestLocationPermission: doNothing,
  requestNotificationsPermission: doNothing,
  requestPhotoLibraryPermission: doNothing,
});
