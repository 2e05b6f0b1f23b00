import { useFlagsKnown } from '@/services/flags/useFeatureFlag';
import { useRefetch } from '@/services/graphql/useRefetch';
import { useSessionRestored } from '@/services/session/useSessionRestored';
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { makeSearchVariables } from '@/shared-frontend/search/makeSearchVariables';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { useGetListingsFeedsQuery, useGetPetListingsFeedsQuery } from '../listings.generated';
import { SESSION_PATIENCE } from '../useSignInChanges';
import { getListingsData, makeListingsVideoAutoplayConfig, withoutEmbeddedVideos } from './feedResult';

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
  const variables = makeSearchVariables({
    criteria: { filters, sort, page },
    marketplace,
    categoriesInfo,
    isPetListingSearchEnabled,
  });

  const options = { variables, notifyOnNetworkStatusChange: false };
  const litters = useGetListingsFeedsQuery({
    ...options,
    skip: !isReady || isPetListingSearchEnabled,
  });
  const pets = useGetPetListingsFeedsQuery({
    ...options,
    skip: !isReady || !isPetListingSearchEnabled,
  });
  const query = isPetListingSearchEnabled ? pets : litters;
  const { refetch, refetching } = useRefetch(query.refetch, variables);

  const isLoading = !isReady || (query.loading && !refetching);
  // Under the loader the last results stay, so that nothing jumps. After a failure they would be a lie.
  const result = getListingsData(query.data ?? (isLoading ? query.previousData : undefined));
  const boostedListings = withoutEmbeddedVideos(result?.boostedListings);
  const listings = withoutEmbeddedVideos(result?.regularListings);

  return {
    boostedListings,
    listings,
    loading: isLoading,
    /** Only while the current search has no result. */
    error: query.data ? undefined : query.error,
    totalItems: result?.metadata?.total ?? 0,
    totalPages: result?.metadata?.totalPages ?? 0,
    experiments: result?.experiments ?? [],
    refetch,
    refetching,
    listingsVideoAutoplayConfig: isAutoVideoPlayEnabled
      ? makeListingsVideoAutoplayConfig(boostedListings, listings)
      : {},
  };
};
