import { View } from 'react-native';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';

/** Lies over a whole screen while a sign-in runs, so that nothing else can be started. */
export const BusyVeil = () => (
  <View className="absolute inset-0 items-center justify-center bg-white-40">
    <Spinner size="large" colorClassName="accent-brand" />
  </View>
);
