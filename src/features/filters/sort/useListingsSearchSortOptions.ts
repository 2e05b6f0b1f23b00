/*
 * Feeds the location of the current search, together with the caller's settings, into
 * `makeSortOptions`.
 */
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { makeSortOptions, type SortSettings } from './makeSortOptions';

export const useListingsSearchSortOptions = (settings: SortSettings) => {
  const { filters } = useListingsSearchCriteria();
  return { sortOptions: makeSortOptions(filters.location, settings) };
};
