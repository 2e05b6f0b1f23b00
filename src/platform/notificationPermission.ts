import { Platform } from 'react-native';

export const NOTIFICATION_PERMISSION = 'android.permission.POST_NOTIFICATIONS';

/** Android 13, the first that asks the person. */
const FIRST_WITH_PERMISSION = 33;

export const isSystemAsking = () => Platform.OS === 'android' && Platform.Version >= FIRST_WITH_PERMISSION;
