import { useNavigation } from '@react-navigation/native';
import { useIsMounted } from '@/mobile-ui-library/useIsMounted';

/**
 * For answers that come late: whether the component is still there, on the screen that one looks at.
 * What opens, closes or shows something after a wait asks first; what only remembers doesn't need to.
 */
export const useIsInSight = () => {
  const navigation = useNavigation();
  const isMounted = useIsMounted();
  return () => isMounted() && navigation.isFocused();
};
