import { useContext } from 'react';
import { amplitude } from '@/services/analytics/amplitude';
import { identifyTokenUser } from '@/services/messaging/reidentifyUser';
import { useCustomerIo } from '@/services/messaging/useCustomerIo';
import { PermissionsContext } from './PermissionsContext';

/** Asks for push notifications, unless they are allowed already, and gives the status. */
export const useRequestPushNotifications = () => {
  const { notificationsPermission, requestNotificationsPermission } = useContext(PermissionsContext);
  useCustomerIo();

  return async () => {
    if (notificationsPermission === 'granted') return notificationsPermission;
    const answer = await requestNotificationsPermission();
    if (answer === 'granted') {
      amplitude.notificationPermissionGranted();
      identifyTokenUser();
    }
    if (answer === 'denied') amplitude.notificationPermissionDenied();
    return answer;
  };
};
