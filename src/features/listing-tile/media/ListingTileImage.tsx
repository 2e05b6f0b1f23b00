import { StyleSheet } from 'react-native';
import { BaseImage } from '@/mobile-ui-library/base/BaseImage';
import { colors } from '@/mobile-ui-library/theme/theme';
import { getTileImageUrl, type TileImage } from '../getTileImageUrl';
import { PressableCard } from '../PressableCard';

type Props = { image?: TileImage; onPress: () => void };

/** One picture of a listing, as large as the card shows it. */
export const ListingTileImage = ({ image, onPress }: Props) => (
  // The text below opens the same page: one way in is enough for a screen reader.
  <PressableCard accessible={false} tabIndex={-1} onPress={onPress} style={styles.frame}>
    <BaseImage contentFit="cover" source={{ uri: getTileImageUrl(image) }} style={styles.picture} />
  </PressableCard>
);

const styles = StyleSheet.create({
  // Seen on the page's own colour while the picture is on its way.
  picture: { ...StyleSheet.absoluteFill, backgroundColor: colors['color-surface-secondary'] },
  frame: {
    width: '100%',
    aspectRatio: 4 / 3,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    overflow: 'hidden',
  },
});
