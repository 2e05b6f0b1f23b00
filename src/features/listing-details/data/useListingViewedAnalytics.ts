import { useEffect, useEffectEvent, useRef } from 'react';
import { GTMEventType } from '@/services/analytics/GTMEventType';
import { useAnalytics } from '@/services/analytics/useAnalytics';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import type { ListingRecord } from '../ListingRecord';
import { makeListingViewedEvent } from './viewedEvents';

/** Tells once a screen that a signed-in person saw the listing. */
export const useListingViewedAnalytics = (
  listing?: ListingRecord | null,
  userId?: string,
  userEmail?: string | null,
) => {
  const isSent = useRef(false);
  const { track } = useAnalytics();
  const send = useEffectEvent((type: GTMEventType, properties: object) => {
    track(type, { ...properties }).catch(() => undefined);
  });
  useEffect(() => {
    if (isSent.current || !listing || !userId || !userEmail) return;
    isSent.current = true;
    const { event, ...properties } = makeListingViewedEvent({
      listing,
      userId,
      userEmail,
      eventType: GTMEventType.ListingViewed,
      t,
      marketplace,
    });
    send(event, properties);
  }, [listing, userId, userEmail]);
};
