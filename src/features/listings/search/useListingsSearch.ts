import { useState } from 'react';
import { useFlagsKnown } from '@/services/flags/useFeatureFlag';
import { useSessionRestored } from '@/services/session/useSessionRestored';
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { makeSearchVariables } from '@/shared-frontend/search/makeSearchVariables';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { askForListings, useSearchAnswer } from '../searchAnswers';
import { getListingsData, withoutEmbeddedVideos } from './feedResult';
import { makeListingsVideoAutoplayConfig } from './whichVideosPlay';

/** A search before the restore would be answered for a stranger, with every heart empty. */
const SESSION_PATIENCE = 10_000;

type Options = {
  marketplace: MarketplaceConfig;
  categoriesInfo: CategoriesInfo;
  isPetListingSearchEnabled: boolean;
  isAutoVideoPlayEnabled: boolean;
};

/** The results of the search that all its controls share: asked for once, whenever the search changes. */
export const useListingsSearch = ({
  marketplace,
  categoriesInfo,
  isPetListingSearchEnabled,
  isAutoVideoPlayEnabled,
}: Options) => {
  const { filters, sort, page } = useListingsSearchCriteria();
  const areFlagsKnown = useFlagsKnown();
  const isReady = useSessionRestored(SESSION_PATIENCE) && areFlagsKnown;
  const search = {
    isForPets: isPetListingSearchEnabled,
    variables: makeSearchVariables({
      criteria: { filters, sort, page },
      marketplace,
      categoriesInfo,
      isPetListingSearchEnabled,
    }),
  };
  const answer = useSearchAnswer(search, isReady);
  const isLoading = !answer?.data && !answer?.error;
  const [lastData, setLastData] = useState(answer?.data);
  if (answer?.data && answer.data !== lastData) setLastData(answer.data);
  // Under the loader the last results stay, so that nothing jumps. After a failure they would be a lie.
  const result = getListingsData(answer?.data ?? (isLoading ? lastData : undefined));
  const boostedListings = withoutEmbeddedVideos(result?.boostedListings);
  const listings = withoutEmbeddedVideos(result?.regularListings);

  return {
    boostedListings,
    listings,
    loading: isLoading,
    /** Only while the current search has no result. */
    error: answer?.data ? undefined : answer?.error,
    totalItems: result?.metadata?.total ?? 0,
    totalPages: result?.metadata?.totalPages ?? 0,
    experiments: result?.experiments ?? [],
    refetch: () => askForListings(search),
    /** Beside what is shown meanwhile: the last answer, or the last failure. */
    refetching: !isLoading && answer?.isAsked === true,
    listingsVideoAutoplayConfig: isAutoVideoPlayEnabled
      ? makeListingsVideoAutoplayConfig(boostedListings, listings)
      : {},
  };
};
