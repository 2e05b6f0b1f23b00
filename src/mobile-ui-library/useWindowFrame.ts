import { Platform, useWindowDimensions } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';

/**
 * The whole window, of which React Native leaves out the system's buttons on Android 14 and older.
 * In a browser the frame isn't measured anew.
 */
export const useWindowFrame = Platform.OS === 'web' ? useWindowDimensions : useSafeAreaFrame;
