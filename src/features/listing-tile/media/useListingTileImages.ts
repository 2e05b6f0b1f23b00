import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import type { ListingCard } from '../ListingCard';
import { GetListingImagesDocument, GetPetListingImagesDocument } from '../listingTile.generated';

type Images = ListingCard['images'];

/** How many the search brings along. */
const DELIVERED = 2;

/** A listing's pictures: the first ones at once, the rest when somebody looks for them. One try, without a word. */
export const useListingTileImages = ({
  listing,
  initialImages,
}: {
  listing: ListingCard;
  initialImages: NonNullable<Images>;
}) => {
  const client = useApolloClient();
  const [hasFetchedAll, setHasFetchedAll] = useState(false);
  const [isLoadingMore, setIsLoadingMore] = useState(false);
  const [fetched, setFetched] = useState<Images>();
  const totalImagesCount = listing.imagesCount ?? 0;

  const load = async (): Promise<Images> => {
    const petSlug = 'petSlug' in listing ? listing.petSlug : undefined;
    if (petSlug) {
      const { data } = await client.query({
        query: GetPetListingImagesDocument,
        variables: { slug: petSlug },
      });
      return data?.getPetListingBySlug?.images;
    }
    const { data } = await client.query({
      query: GetListingImagesDocument,
      variables: { slug: listing.slug ?? '' },
    });
    return data?.getListingBySlug?.images;
  };

  return {
    images: fetched?.length ? [...initialImages, ...fetched.slice(DELIVERED)] : initialImages,
    fetchMoreImages: async () => {
      if (hasFetchedAll || totalImagesCount <= DELIVERED) return;
      setHasFetchedAll(true);
      setIsLoadingMore(true);
      setFetched(await load().catch(() => undefined));
      setIsLoadingMore(false);
    },
    hasFetchedAll,
    isLoadingMore,
    totalImagesCount,
  };
};
