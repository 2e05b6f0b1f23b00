import { useState } from 'react';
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
  const answer = isPetListingSearchEnabled ? pets.data?.getPetListings : litters.data?.getListings;
  // The last page stays under the loader, so that nothing jumps.
  const before = isPetListingSearchEnabled
    ? pets.previousData?.getPetListings
    : litters.previousData?.getListings;
  const { metadata } = answer ?? before ?? {};

  return {
    listings: (answer ?? (loading ? before : undefined))?.items ?? [],
    loading,
    /** Why a further page is missing. */
    failure: answer || loading ? undefined : error,
    retry: () => {
      // A failure shows in the list again.
      refetch().catch(() => undefined);
    },
    page,
    totalPages: metadata?.totalPages ?? 1,
    totalCount: metadata?.total ?? 0,
    onPageChange: setPage,
  };
};
