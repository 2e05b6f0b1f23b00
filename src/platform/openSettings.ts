import { Linking } from 'react-native';

/** Opens the app's own page in the system's settings. On a system without one, nothing happens. */
export const openSettings = () => {
  Linking.openSettings().catch(() => console.log('[ERROR] Cannot open app settings'));
};
