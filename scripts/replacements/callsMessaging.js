// The calls kit asks the messaging package for a default export, which that no longer has.
import { getMessaging, getToken, onTokenRefresh } from '@react-native-firebase/messaging';

export default () => ({
  getToken: () => getToken(getMessaging()),
  onTokenRefresh: (listener) => onTokenRefresh(getMessaging(), listener),
});
