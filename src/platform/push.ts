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
import { PermissionsAndroid, Platform } from 'react-native';
import type { PushService } from './PushService';

/** Android 13, the first that asks the person. */
const FIRST_WITH_PERMISSION = 33;

const isSystemAsking = () => Platform.OS === 'android' && Platform.Version >= FIRST_WITH_PERMISSION;

const askSystem = async () => {
  const answer = await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS');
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
