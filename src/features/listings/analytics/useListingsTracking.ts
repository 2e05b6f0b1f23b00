import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { surveys } from '@/platform/surveys';
import { isSameValue } from '@/shared-common/filters/sortedJSONStringify';
import type { ListingsSearchCriteria } from '@/shared-frontend/search/ListingsSearchCriteria';
import type { FoundListings } from './describeListings';
import { type SearchExperiment, sendSearchResultsViewedAmplitudeEvent } from './searchEvents';

type Search = ListingsSearchCriteria &
  FoundListings & {
    loading: boolean;
    /** Of a search that has no result. */
    error?: unknown;
    totalItems?: number;
    experiments?: readonly SearchExperiment[];
  };

const SURVEY_SCREEN = 'ListingsScreen';

/** Reports each search that a person made here, once its results are on the screen. */
export const useListingsTracking = ({ filters, sort, page, loading, error, ...results }: Search) => {
  const isFocused = useIsFocused();
  const reported = useRef({ filters, sort });
  const { boostedListings, listings, totalItems, experiments } = results;

  useEffect(() => {
    surveys.enterScreen(SURVEY_SCREEN);
    return () => surveys.leaveScreen(SURVEY_SCREEN);
  }, []);

  const report = useEffectEvent(() => {
    if (!isFocused || loading || error || isSameValue(reported.current, { filters, sort })) return;
    reported.current = { filters, sort };
    sendSearchResultsViewedAmplitudeEvent({
      criteria: { filters, sort, page },
      totalItems,
      listings: { boostedListings, listings },
      experiments,
    });
  });
  useEffect(report, [filters, sort, isFocused, loading, error]);
};
