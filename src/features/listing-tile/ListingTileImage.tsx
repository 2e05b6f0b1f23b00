import { StyleSheet } from 'react-native';
import { BaseImage } from '@/mobile-ui-library/base/BaseImage';
import { getOriginalImageUrl } from '@/mobile-ui-library/images/imageUrls';
import { PressableCard } from './PressableCard';

type Props = { image?: { originalImage?: string | null } | null; onPress: () => void };

/** One picture of a listing, as large as the card shows it. */
export const ListingTileImage = ({ image, onPress }: Props) => (
  // The text below opens the same page: one way in is enough for a screen reader.
  <PressableCard accessible={false} focusable={false} tabIndex={-1} onPress={onPress} style={styles.frame}>
    <BaseImage
      contentFit="cover"
      source={{
        uri: getOriginalImageUrl({
          src: image?.originalImage,
          width: 640,
          height: 480,
          crop: '4:3,offset-y30',
          quality: 75,
        }),
      }}
      style={StyleSheet.absoluteFill}
    />
  </PressableCard>
);

const styles = StyleSheet.create({
  frame: {
    width: '100%',
    aspectRatio: 4 / 3,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    overflow: 'hidden',
  },
});
