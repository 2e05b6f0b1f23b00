import { useNavigation } from '@react-navigation/native';

/** Closes the screen after a wait, unless somebody has left it meanwhile: then it would close another one. */
export const useCloseIfOpen = () => {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused()) navigation.goBack();
  };
};
