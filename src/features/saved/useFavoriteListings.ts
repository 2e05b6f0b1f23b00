import { useState } from 'react';
import type { ListingCard } from '@/features/listing-tile/ListingCard';
import { usePagedAnswer } from '@/services/graphql/usePagedAnswer';
import { useRefetch } from '@/services/graphql/useRefetch';
import { defaultListingsSort, type ListingsSort } from '@/shared-common/enums/ListingsSort';
import { listingsSortMap } from '@/shared-frontend/search/listingsSort';
import { useGetMyFavoriteListingsQuery, useGetMyFavoritePetListingsQuery } from './saved.generated';

const PAGE_SIZE = 25;

/** The person's favourites, page by page: single pets, or the adverts of whole litters. */
export const useFavoriteListings = ({ shouldShowPetListings }: { shouldShowPetListings: boolean }) => {
  const [page, setPage] = useState(1);
  const [sort, setSort] = useState<ListingsSort>(defaultListingsSort);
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

  const { items: listings, ...paging } = usePagedAnswer<ListingCard>({
    page,
    setPage,
    answer: shouldShowPetListings ? pets.data?.getMyFavoritePetListings : litters.data?.getMyFavoriteListings,
    before: shouldShowPetListings
      ? pets.previousData?.getMyFavoritePetListings
      : litters.previousData?.getMyFavoriteListings,
    loading,
    error,
  });

  return {
    ...paging,
    listings,
    loading,
    page,
    onPageChange: setPage,
    sort,
    onSortChange: setSort,
    refetch,
    refetching,
  };
};
