import { useState } from 'react';
import type { ListingCard } from '@/features/listing-tile/ListingCard';
import { usePagedAnswer } from '@/services/graphql/usePagedAnswer';
import { useGetUserProfileListingsQuery, useGetUserProfilePetListingsQuery } from '../userProfile.generated';
import {
  makeUserDetailsListingsCriteria,
  makeUserDetailsPetListingsCriteria,
  userDetailsListingsInitialPagination,
} from './userDetailsListingsCriteria';

type Options = { user: { id: string }; isPetListingSearchEnabled: boolean };

/** What a user offers, page by page: single pets, or the adverts of whole litters. */
export const useUserDetailsListings = ({ user: { id }, isPetListingSearchEnabled }: Options) => {
  const [page, setPage] = useState(userDetailsListingsInitialPagination.page);
  const litters = useGetUserProfileListingsQuery({
    variables: { input: makeUserDetailsListingsCriteria(id, page) },
    skip: isPetListingSearchEnabled,
  });
  const pets = useGetUserProfilePetListingsQuery({
    variables: { input: makeUserDetailsPetListingsCriteria(id, page) },
    skip: !isPetListingSearchEnabled,
  });
  const { loading, error, refetch } = isPetListingSearchEnabled ? pets : litters;
  const { items: listings, ...paging } = usePagedAnswer<ListingCard>({
    page,
    setPage,
    answer: isPetListingSearchEnabled ? pets.data?.getPetListings : litters.data?.getListings,
    before: isPetListingSearchEnabled ? pets.previousData?.getPetListings : litters.previousData?.getListings,
    loading,
    error,
  });

  return {
    ...paging,
    listings,
    loading,
    retry: () => {
      // A failure shows in the list again.
      refetch().catch(() => undefined);
    },
    page,
    onPageChange: setPage,
  };
};
