/*
 * Shows each icon of `iconComponentMap` above its name. The names are the keys of the map, so a
 * new icon appears without a change here.
 */
import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { iconComponentMap } from '@/mobile-ui-library/icon/iconComponentMap';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { colors } from '@/mobile-ui-library/theme/theme';
import { GallerySection } from './GallerySection';

/**
 * Four cells of 25% fill a row exactly. That is why there is only a vertical gap: a horizontal one
 * would push the fourth icon onto the next line.
 */
export const IconsGallery = () => (
  <GallerySection title="Icons">
    <View className="flex-row flex-wrap gap-y-300">
      {Object.keys(iconComponentMap).map((name) => (
        <View key={name} className="w-[25%] items-center gap-50">
          <BaseIcon name={name} style={{ fontSize: 24, color: colors['color-brand'] }} />
          <TextPCaption numberOfLines={1} className="max-w-full px-50 text-content-secondary">
            {name}
          </TextPCaption>
        </View>
      ))}
    </View>
  </GallerySection>
);
