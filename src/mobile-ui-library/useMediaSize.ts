import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useWindowFrame } from './useWindowFrame';

/** The part of the window that full-screen content may use. */
export const useMediaSize = () => {
  const { width, height } = useWindowFrame();
  const { bottom } = useSafeAreaInsets();
  return { width, height: height - bottom };
};
