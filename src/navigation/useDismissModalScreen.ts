import { useNavigation } from '@react-navigation/native';

/** Closes the whole stack of the calling screen, however many screens lie in it. */
export const useDismissModalScreen = () => {
  const navigation = useNavigation();
  return () => navigation.getParent()?.goBack();
};
