import { amplitude } from '@/services/analytics/amplitude';

export const streamNotificationDeviceRegisteredSuccessAmplitudeEvent = (device: { deviceToken: string }) =>
  amplitude.streamNotificationDeviceRegisteredSuccess({ 'Device Token': device.deviceToken });

export const streamNotificationDeviceRegisteredErrorAmplitudeEvent = (device?: { deviceToken: string }) =>
  amplitude.streamNotificationDeviceRegisteredError({ 'Device Token': device?.deviceToken });
