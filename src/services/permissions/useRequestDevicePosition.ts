import { use } from 'react';
import { getDevicePosition } from '@/platform/devicePosition';
import { PermissionsContext } from './PermissionsContext';

/** Asks for the location permission, unless it is given already, and tells where the phone is if it may. */
export const useRequestDevicePosition = () => {
  const { locationPermission, requestLocationPermission } = use(PermissionsContext);
  return async () => {
    const answer = await requestLocationPermission();
    return locationPermission === 'granted' || answer === 'granted' ? getDevicePosition() : undefined;
  };
};
