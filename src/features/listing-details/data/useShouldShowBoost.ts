import { useEffect } from 'react';
import type { ListingRecord } from '../ListingRecord';
import { useGetViewerSellerStatsLazyQuery } from '../listingDetails.generated';

type Options = { listing: Pick<ListingRecord, 'id' | 'isBoosted'>; user?: { id: string } };

/** Only people who have advertised themselves are told that an advert is boosted. */
export const useShouldShowBoost = ({ listing, user }: Options) => {
  const [ask, { data }] = useGetViewerSellerStatsLazyQuery();
  const { id, isBoosted } = listing;
  const userId = user?.id;
  useEffect(() => {
    if (userId && id && isBoosted) ask().catch(() => undefined);
  }, [userId, id, isBoosted, ask]);
  return typeof data?.me?.lastListingCreationInDays === 'number';
};
