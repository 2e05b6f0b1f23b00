import type { PermissionStatus } from '@/platform/permissionStatus';

type Step = 'request' | 'explain' | 'pick';

/** What a press leads to, by what the app may see. Whoever presses the hint wants to see more photos. */
export const nextPhotoStep = (status: PermissionStatus, isHint: boolean): Step => {
  if (status === 'granted') return 'pick';
  if (status === 'limited') return isHint ? 'explain' : 'pick';
  return status === 'blocked' ? 'explain' : 'request';
};

/** The hint's text and icon while the app doesn't see all photos. */
export const findPhotoAccessTip = (status: PermissionStatus) => {
  if (status === 'limited') return 'addListing:mediaLibraryPermissions.tip.limitedAccess';
  return status === 'denied' || status === 'blocked'
    ? 'addListing:mediaLibraryPermissions.tip.noAccess'
    : undefined;
};
