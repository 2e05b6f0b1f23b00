import { useEffect, useEffectEvent } from 'react';
import { takeOverNews } from '@/features/listing-tile/advertNews';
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
  const { litter, renewLitter } = useListingDetailsPetsInLitter({ slug });
  const head = useListingHead('Listing', slug);
  const listing = data?.getListingBySlug;

  const renew = useEffectEvent(() => {
    // The page was loaded a while ago, and the list already knows another price. After a failure it stays as it was.
    if (listing && head && takeOverNews(listing, head.listing) !== listing) refetch().catch(() => undefined);
  });
  useEffect(() => renew(), []);

  const refetchAll = () => Promise.all([refetch(), renewLitter()]);
  return useDetailsData({ listing, head, loading, error, refetch: refetchAll, litter });
};
