import { View } from 'react-native';
import { Spinner } from './Spinner';

/** Lies over what must not be pressed while something runs. */
export const BusyVeil = () => (
  <View className="absolute inset-0 z-20 items-center justify-center bg-white-40">
    <Spinner size="large" colorClassName="accent-brand" />
  </View>
);
