import { makeListingsSearchQueryInput } from '@/shared-frontend/search/makeListingsSearchQueryInput';

type Search = Parameters<typeof makeListingsSearchQueryInput>[0];

/** A saved search keeps what is looked for, not its order or page, and has no boosted listings. */
export const makeSavedSearchInput = (name: string, search: Search) => {
  const { filters, petFilters } = makeListingsSearchQueryInput(search);
  const { numberOfBoostedListings, ...savedFilters } = filters ?? {};
  return { name, filters: savedFilters, ...(petFilters && { petFilters }) };
};
