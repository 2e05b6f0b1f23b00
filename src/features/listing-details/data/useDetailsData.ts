import { useContext, useEffect } from 'react';
import { isRefusedWith } from '@/services/graphql/errors';
import { useRefetch } from '@/services/graphql/useRefetch';
import { UserStateContext } from '@/services/user/userContexts';
import type { ListingDetailsData } from '../ListingRecord';
import { sendAdDetailsViewedAmplitudeEvent } from './sendAdDetailsViewedAmplitudeEvent';
import { useListingViewedAnalytics } from './useListingViewedAnalytics';

type Source = Omit<ListingDetailsData, 'refresh' | 'isRefreshing'> & { refetch: () => Promise<unknown> };

/** What both kinds of page do with their record: tell that it was seen, and fetch it anew on request. */
export const useDetailsData = ({ refetch, error, ...source }: Source): ListingDetailsData => {
  const { listing } = source;
  const { user } = useContext(UserStateContext);
  const { refetch: refresh, refetching: isRefreshing } = useRefetch(refetch, undefined);

  useListingViewedAnalytics(listing, user?.id, user?.contactDetails?.email);
  useEffect(() => {
    if (listing) sendAdDetailsViewedAmplitudeEvent(listing);
  }, [listing]);

  const isFailed = !listing && !isRefusedWith(error, 'listing.notFound');
  return { ...source, error: isFailed ? error : undefined, refresh, isRefreshing };
};
