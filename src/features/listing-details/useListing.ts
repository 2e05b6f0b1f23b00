import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { useDetailsData } from './data/useDetailsData';
import { useListingHead } from './data/useListingHead';
import { useListingDetailsPetsInLitter } from './data/useLitter';
import type { ListingDetailsParams } from './ListingRecord';
import { useGetListingDetailsBySlugQuery } from './listingDetails.generated';

/** An advert as a whole, by its own slug. */
export const useListing = () => {
  const { slug } = useUnwrapParams<ListingDetailsParams>();
  const { data, loading, error, refetch } = useGetListingDetailsBySlugQuery({
    variables: { slug: slug ?? '' },
    skip: !slug,
    notifyOnNetworkStatusChange: false,
  });
  const { litter } = useListingDetailsPetsInLitter({ slug });
  const head = useListingHead('Listing', slug);
  return useDetailsData({ listing: data?.getListingBySlug, head, loading, error, refetch, litter });
};
