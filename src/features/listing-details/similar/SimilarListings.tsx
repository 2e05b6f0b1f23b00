/*
 * Fetches the listings similar to the one with this slug and shows them in a carousel under the
 * given title.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ListingOstrellSource } from '@/shared-common/enums/ListingOstrellSource';
import { useGetSimilarListingsQuery } from '../listingDetails.generated';
import { ListingsCarousel } from './ListingsCarousel';

type Props = { slug: string; title?: ReactNode };

export const SimilarListings = ({ slug, title }: Props) => {
  const { data } = useGetSimilarListingsQuery({ variables: { slug } });
  const listings = data?.getSimilarListings ?? [];
  // While loading, or with no listings in the answer, the title stays away too, so no heading
  // stands alone.
  if (!listings.length) return null;
  return (
    <View className="gap-300 pb-400">
      {title}
      <ListingsCarousel listings={listings} source={ListingOstrellSource.Similar} />
    </View>
  );
};
