import { BackHandler } from 'react-native';

/** Takes over Android's back button or gesture. Returns what gives it back. */
export const onSystemBack = (act: () => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    act();
    return true;
  });
  return () => subscription.remove();
};
