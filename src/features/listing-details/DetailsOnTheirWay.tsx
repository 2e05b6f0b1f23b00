import { View } from 'react-native';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';

/** Stands below the head of a page until the rest of it arrives. */
export const DetailsOnTheirWay = () => (
  <View className="h-[240px] items-center justify-center bg-surface-primary">
    <Spinner size="large" colorClassName="accent-brand" />
  </View>
);
