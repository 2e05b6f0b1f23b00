import { View } from 'react-native';
import { BaseImagePlaceholder } from '@/mobile-ui-library/base/BaseImagePlaceholder';

/** Stands where a gallery would, when there is nothing to show. */
export const ImageSlidePlaceholder = () => (
  <View className="h-[222px]">
    <BaseImagePlaceholder />
  </View>
);
