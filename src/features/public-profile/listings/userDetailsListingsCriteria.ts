import {
  type GetListingsInput,
  type GetPetListingsInput,
  ListingStatus,
  PetStatus,
  SortingOrder,
} from '@/shared-common/schema.generated';

export const ACTIVE_LISTINGS_PAGE_SIZE = 4;
export const userDetailsListingsInitialPagination = { page: 1, size: ACTIVE_LISTINGS_PAGE_SIZE };

const paginationOf = (page = userDetailsListingsInitialPagination.page) => ({
  ...userDetailsListingsInitialPagination,
  page,
});

/** Newest adverts first. */
export const makeUserDetailsListingsCriteria = (userId: string, page?: number): GetListingsInput => ({
  filters: { userId, status: [ListingStatus.Active] },
  pagination: paginationOf(page),
  sorting: { field: 'created_at', order: SortingOrder.Desc },
});

export const makeUserDetailsPetListingsCriteria = (userId: string, page?: number): GetPetListingsInput => ({
  filters: {
    userId,
    status: [ListingStatus.Active],
    petStatus: [PetStatus.Available, PetStatus.Reserved],
  },
  pagination: paginationOf(page),
  sorting: { field: 'petId', order: SortingOrder.Desc },
});
