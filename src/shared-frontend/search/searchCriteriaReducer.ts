/*
 * Holds the actions on search criteria and the reducer that applies them. Changes of filters go
 * through `searchFor`, which completes them, compares them with the held ones and goes back to
 * page 1 if they differ. Page and sort are changed on their own. Callers can pass `complete` to
 * apply a site's rules; by default the filters stay as chosen.
 */
import { ListingsSort } from '@/shared-common/enums/ListingsSort';
import { definedEntries } from '@/shared-common/filters/definedEntry';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { isSameValue } from '@/shared-common/filters/sortedJSONStringify';
import type { ListingsSearchCriteria } from '@/shared-frontend/search/ListingsSearchCriteria';

export const SET_CRITERIA = 'search-criteria/set-criteria';
export const SET_FILTER = 'search-criteria/set-filter';
export const RESET_FILTERS = 'search-criteria/reset-filters';
export const SET_PAGE = 'search-criteria/set-page';
export const SET_SORT = 'search-criteria/set-sort';

/**
 * `as const` keeps the literal `type`, by which the switch in the reducer tells the actions apart.
 */
export const setCriteria = (criteria: Partial<ListingsSearchCriteria>) =>
  ({ type: SET_CRITERIA, criteria }) as const;
export const setFilter = <Name extends keyof ListingsFilters>(name: Name, value?: ListingsFilters[Name]) =>
  ({ type: SET_FILTER, name, value }) as const;
export const resetFilters = (filters: ListingsFilters = {}) => ({ type: RESET_FILTERS, filters }) as const;
export const setPage = (page: number) => ({ type: SET_PAGE, page }) as const;
export const setSort = (sort: ListingsSort) => ({ type: SET_SORT, sort }) as const;

export type SearchCriteriaAction = ReturnType<
  typeof setCriteria | typeof setFilter | typeof resetFilters | typeof setPage | typeof setSort
>;

export const defaultCriteria: ListingsSearchCriteria = {
  filters: {},
  page: 1,
  sort: ListingsSort.newestFirst,
};

/** An action that changes nothing returns the very same state, so that no search is repeated. */
export const searchCriteriaReducer = (
  state: ListingsSearchCriteria,
  action: SearchCriteriaAction,
  /** Makes of chosen filters those that are searched for. */
  complete = (filters: ListingsFilters) => filters,
): ListingsSearchCriteria => {
  const searchFor = (chosen: ListingsFilters) => {
    // Completed before the comparison, because the state holds completed filters too; raw ones
    // could differ from them and start a search for nothing.
    const filters = complete(definedEntries(chosen));
    // Page 4 of the old results means nothing for new filters, so the page starts over.
    return isSameValue(state.filters, filters) ? state : { ...state, filters, page: 1 };
  };
  switch (action.type) {
    case SET_CRITERIA: {
      // The criteria are replaced, not merged: members left out take the defaults, not the held
      // values.
      const { filters = defaultCriteria.filters, page, sort = defaultCriteria.sort } = action.criteria;
      // Unlike `searchFor`, this keeps a page that is given, so a search can be restored on page
      // 3.
      const criteria = {
        filters: complete(definedEntries(filters)),
        page: page || defaultCriteria.page,
        sort,
      };
      return isSameValue(state, criteria) ? state : criteria;
    }
    case SET_FILTER:
      // A value of undefined removes the filter, since `definedEntries` drops it; false stays as a
      // choice.
      return searchFor({ ...state.filters, [action.name]: action.value });
    case RESET_FILTERS:
      return searchFor(action.filters);
    case SET_PAGE:
      // Page 0 becomes 1: from page 4, `setPage(0)` leads to the first page.
      return state.page === action.page ? state : { ...state, page: action.page || 1 };
    case SET_SORT:
      // The page stays as it is when the order changes.
      return state.sort === action.sort ? state : { ...state, sort: action.sort };
    default:
      return state;
  }
};
