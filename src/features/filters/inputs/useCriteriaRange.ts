/*
 * Ties one range to the shared search criteria: the filter stored under the given name feeds
 * useFiltersRange, and its onChange is handed out only wrapped in the form's handleSubmit.
 */
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { marketplace } from '@/sites';
import { useFiltersRange } from './useFiltersRange';

/** A range of the listings search. */
export const useCriteriaRange = ({ name, maxValue }: { name: string; maxValue?: number }) => {
  const { filters, setFilter } = useListingsSearchCriteria();
  const { onChange, ...range } = useFiltersRange({
    filterName: name,
    filterValue: filters[name],
    maxValue,
    setFilter,
    marketplace,
  });
  return { ...range, handleSubmit: range.form.handleSubmit(onChange) };
};
