/*
 * Lays listing tiles out in a horizontal carousel and opens a tapped one as a new page, telling it
 * which route it was opened from.
 */
import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useWindowDimensions, View } from 'react-native';
import { ListingTile } from '@/features/listing-tile/ListingTile';
import { listingNavigate } from '@/features/listing-tile/listingNavigate';
import { Carousel } from '@/mobile-ui-library/carousel/Carousel';
import { spacing } from '@/mobile-ui-library/theme/spacing';
import type { ListingOstrellSource } from '@/shared-common/enums/ListingOstrellSource';
import type { ListingTileFragment } from '@/shared-frontend/listings/card.generated';

type Props = { listings: readonly ListingTileFragment[]; source: ListingOstrellSource };

/** How much of the next card looks in, to tell that there is one. */
const PEEK = spacing['spacing-250'];

/** Cards side by side. Each opens on top of the page that shows it. */
export const ListingsCarousel = ({ listings, source }: Props) => {
  const { width } = useWindowDimensions();
  const navigation = useNavigation();
  const { key: openedFrom } = useRoute();
  const open = (listing: ListingTileFragment) =>
    listingNavigate({
      listing,
      // Push adds a page even if the current one has the same route name, where navigate could
      // settle on the page already open.
      navigateFunction: (route, params) => navigation.dispatch(StackActions.push(route, params)),
      options: { openedFrom },
    });
  // A card is narrower than the window by one spacing and PEEK, which leaves room for the next
  // card's edge. A lone card has no neighbour, so it gets even padding on both sides instead.
  return (
    <Carousel
      data={listings}
      width={width}
      itemSize={width - spacing['spacing-300'] - PEEK}
      renderItem={({ item }) => (
        <View className={listings.length > 1 ? 'pr-200 pl-300' : 'px-300'}>
          <ListingTile listing={item} source={source} onPress={() => open(item)} />
        </View>
      )}
    />
  );
};
