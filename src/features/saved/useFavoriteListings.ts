import { useState } from 'react';
import { useRefetch } from '@/services/graphql/useRefetch';
import { ListingsSort } from '@/shared-common/enums/ListingsSort';
import { listingsSortMap } from '@/shared-frontend/search/listingsSort';
import { findPageInReach, readFavorites } from './paging';
import { useGetMyFavoriteListingsQuery, useGetMyFavoritePetListingsQuery } from './saved.generated';

const PAGE_SIZE = 25;

/** The person's favourites, page by page: single pets, or the adverts of whole litters. */
export const useFavoriteListings = ({ shouldShowPetListings }: { shouldShowPetListings: boolean }) => {
  const [page, setPage] = useState(1);
  const [sort, setSort] = useState<ListingsSort>(ListingsSort.newestFirst);
  const variables = {
    input: { sorting: listingsSortMap[sort], pagination: { page, size: PAGE_SIZE } },
  };
  const options = {
    variables,
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: false,
  } as const;
  const litters = useGetMyFavoriteListingsQuery({ ...options, skip: shouldShowPetListings });
  const pets = useGetMyFavoritePetListingsQuery({ ...options, skip: !shouldShowPetListings });
  const { loading, error, refetch: ask } = shouldShowPetListings ? pets : litters;
  const { refetch, refetching } = useRefetch(ask, variables);

  const answer = shouldShowPetListings
    ? pets.data?.getMyFavoritePetListings
    : litters.data?.getMyFavoriteListings;
  // The last page stays under the loader, so that nothing jumps.
  const before = shouldShowPetListings
    ? pets.previousData?.getMyFavoritePetListings
    : litters.previousData?.getMyFavoriteListings;
  const favorites = readFavorites(answer ?? (loading ? before : undefined));

  // While it loads, a remembered answer may know of fewer pages than there are by now.
  const pageInReach = answer && !loading ? findPageInReach(page, favorites) : page;
  if (pageInReach !== page) setPage(pageInReach);

  return {
    ...favorites,
    loading,
    /** An empty list would be a lie. */
    failure: answer ? undefined : error,
    page,
    onPageChange: setPage,
    sort,
    onSortChange: setSort,
    refetch,
    refetching,
  };
};
