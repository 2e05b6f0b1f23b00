import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Does something each time the screen comes to the front, the first time included. */
export const useOnFocus = (action: () => void) => {
  const navigation = useNavigation();
  const act = useEffectEvent(action);
  useEffect(() => {
    // The event of the first showing may have passed already, or may still come.
    let isInFront = false;
    const show = () => {
      if (!isInFront) act();
      isInFront = true;
    };
    if (navigation.isFocused()) show();
    const subscriptions = [
      navigation.addListener('focus', show),
      navigation.addListener('blur', () => {
        isInFront = false;
      }),
    ];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, [navigation]);
};
