import { useEffect, useState } from 'react';
import { useUser } from '@/services/user/useUser';
import type { ListingDetailsData } from '../ListingRecord';
import { sendAdDetailsViewedAmplitudeEvent } from './sendAdDetailsViewedAmplitudeEvent';
import { useListingViewedAnalytics } from './useListingViewedAnalytics';

type Source = Omit<ListingDetailsData, 'refresh' | 'isRefreshing'> & { refetch: () => Promise<unknown> };

/** What both kinds of page do with their record: tell that it was seen, and fetch it anew on request. */
export const useDetailsData = ({ refetch, ...source }: Source): ListingDetailsData => {
  const { listing } = source;
  const { user } = useUser();
  const [isRefreshing, setIsRefreshing] = useState(false);

  useListingViewedAnalytics(listing, user?.id, user?.contactDetails?.email);
  useEffect(() => {
    if (listing) sendAdDetailsViewedAmplitudeEvent(listing);
  }, [listing]);

  const refresh = async () => {
    setIsRefreshing(true);
    // What is on the screen stays when the server can't be asked.
    await refetch().catch(() => undefined);
    setIsRefreshing(false);
  };
  return { ...source, refresh, isRefreshing };
};
