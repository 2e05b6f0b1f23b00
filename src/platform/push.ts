import {
  AuthorizationStatus,
  deleteToken,
  getMessaging,
  getToken,
  onMessage,
  onTokenRefresh,
  requestPermission,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import { PermissionsAndroid } from 'react-native';
import { isSystemAsking, NOTIFICATION_PERMISSION } from './notificationPermission';
import type { PushService } from './PushService';

const askSystem = async () => {
  const answer = await PermissionsAndroid.request(NOTIFICATION_PERMISSION);
  return answer === PermissionsAndroid.RESULTS.GRANTED;
};

const askFirebase = async () => {
  const answer = await requestPermission(getMessaging());
  return answer === AuthorizationStatus.AUTHORIZED || answer === AuthorizationStatus.PROVISIONAL;
};

export const push: PushService = {
  requestPermission: () => (isSystemAsking() ? askSystem() : askFirebase()),
  getToken: () => getToken(getMessaging()),
  deleteToken: () => deleteToken(getMessaging()),
  onTokenRefresh: (listener) => onTokenRefresh(getMessaging(), listener),
  onMessage: (listener) => onMessage(getMessaging(), listener),
  setBackgroundHandler: (handler) => setBackgroundMessageHandler(getMessaging(), handler),
};
