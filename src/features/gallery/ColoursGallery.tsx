/*
 * Shows the theme's colours as swatches with their names. The entries are read from `colors`
 * itself, so a new colour appears without a change here. The border keeps a swatch visible when
 * its colour equals the background.
 */
import { View } from 'react-native';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { colors } from '@/mobile-ui-library/theme/theme';
import { GallerySection } from './GallerySection';

/**
 * Only the caption drops a leading `color-`: `color-brand` is shown as `brand`.
 */
export const ColoursGallery = () => (
  <GallerySection title="Colours">
    <View className="flex-row flex-wrap gap-200">
      {Object.entries(colors).map(([name, value]) => (
        <View key={name} className="w-[96px] gap-50">
          <View
            className="h-[32px] rounded-[8px] border border-border-secondary"
            style={{ backgroundColor: value }}
          />
          <TextPCaption className="text-content-secondary">{name.replace(/^color-/, '')}</TextPCaption>
        </View>
      ))}
    </View>
  </GallerySection>
);
