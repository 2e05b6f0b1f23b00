export type PermissionStatus = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

type Answer = { granted: boolean; canAskAgain: boolean; accessPrivileges?: 'all' | 'limited' | 'none' };

export const toPermissionStatus = ({ granted, canAskAgain, accessPrivileges }: Answer): PermissionStatus => {
  if (granted) return accessPrivileges === 'limited' ? 'limited' : 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};
