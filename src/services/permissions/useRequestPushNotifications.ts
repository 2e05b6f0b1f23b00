import { useContext } from 'react';
import { marketingMessages } from '@/platform/marketingMessages';
import { amplitude } from '@/services/analytics/amplitude';
import { identifyTokenUser } from '@/services/marketing-messages/reidentifyUser';
import { useCustomerIo } from '@/services/marketing-messages/useCustomerIo';
import { PermissionsContext } from './PermissionsContext';

/** Asks for push notifications, unless they are allowed already, and gives the status. */
export const useRequestPushNotifications = () => {
  const { isLoading, notificationsPermission, requestNotificationsPermission } =
    useContext(PermissionsContext);
  useCustomerIo();

  return async () => {
    // A press may come before the status has been read.
    const status = isLoading ? await marketingMessages.getPushPermissionStatus() : notificationsPermission;
    if (status === 'granted') return status;
    const answer = await requestNotificationsPermission();
    if (answer === 'granted') {
      amplitude.notificationPermissionGranted();
      identifyTokenUser();
    }
    if (answer === 'denied') amplitude.notificationPermissionDenied();
    return answer;
  };
};
