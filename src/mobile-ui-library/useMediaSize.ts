import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The part of the window that full-screen content may use. */
export const useMediaSize = () => {
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  return { width, height: height - bottom };
};
