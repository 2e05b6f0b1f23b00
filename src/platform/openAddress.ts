import { Linking } from 'react-native';
import { isOpenable } from './isOpenable';

/** Opens an address outside of the app and tells whether the system knows how. */
export const openAddress = async (address: string): Promise<boolean> => {
  if (!isOpenable(address) || !(await Linking.canOpenURL(address))) return false;
  await Linking.openURL(address);
  return true;
};
