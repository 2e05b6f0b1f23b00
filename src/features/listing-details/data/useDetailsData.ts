import { equal } from '@wry/equality';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { useKnownFavorite } from '@/features/listing-tile/knownFavorites';
import { isRefusedWith } from '@/services/graphql/serverErrors';
import { useRefetch } from '@/services/graphql/useRefetch';
import { UserStateContext } from '@/services/user/userContexts';
import type { ListingDetailsData } from '../ListingRecord';
import { useListingViewedAnalytics } from './useListingViewedAnalytics';
import { sendAdDetailsViewedAmplitudeEvent } from './viewedEvents';

type Source = Omit<ListingDetailsData, 'refresh' | 'isRefreshing'> & { refetch: () => Promise<unknown> };

const NO_LISTING = { id: '' };

/** Tells of the listing, and again of each change that is seen here, its heart included. */
const useAdDetailsViewed = (listing: Source['listing']) => {
  const { isFavorite } = useKnownFavorite(listing ?? NO_LISTING);
  const told = useRef<object>(undefined);
  const tell = useEffectEvent(() => {
    const seen = listing && { ...listing, isFavorite };
    // The next answer brings a heart once more that was given here.
    if (!seen || equal(seen, told.current)) return;
    told.current = seen;
    sendAdDetailsViewedAmplitudeEvent(seen);
  });
  useEffect(() => tell(), [listing, isFavorite]);
};

/** What both kinds of page do with their record: tell that it was seen, and fetch it anew on request. */
export const useDetailsData = ({ refetch, error, ...source }: Source): ListingDetailsData => {
  const { listing } = source;
  const { user } = useContext(UserStateContext);
  const { refetch: refresh, refetching: isRefreshing } = useRefetch(refetch, undefined);

  useListingViewedAnalytics(listing, user?.id, user?.contactDetails?.email);
  useAdDetailsViewed(listing);

  const isFailed = !listing && !isRefusedWith(error, 'listing.notFound');
  return { ...source, error: isFailed ? error : undefined, refresh, isRefreshing };
};
