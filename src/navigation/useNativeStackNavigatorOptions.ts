import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffectEvent, useLayoutEffect } from 'react';

/** Sets the header of the calling screen before it is first drawn. Later changes of the options change nothing. */
export const useNativeStackNavigatorOptions = (options: NativeStackNavigationOptions) => {
  const navigation = useNavigation();
  const apply = useEffectEvent((target: typeof navigation) => target.setOptions(options));
  useLayoutEffect(() => apply(navigation), [navigation]);
};
