/*
 * Gives components the current search criteria together with the functions that change them. State
 * and dispatch come from two contexts, and each setter wraps its value in a reducer action before
 * sending it. The filters named by `staticFilterKeys` are also returned on their own, as an object
 * that keeps its identity and so can serve as a dependency.
 */
import { type Dispatch, useContext, useState } from 'react';
import { ContextError } from '@/shared-common/ContextError';
import type { ListingsSort } from '@/shared-common/enums/ListingsSort';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { isSameValue } from '@/shared-common/filters/sortedJSONStringify';
import type { ListingsSearchCriteria } from '@/shared-frontend/search/ListingsSearchCriteria';
import { makeStaticFilters } from '@/shared-frontend/search/makeStaticFilters';
import {
  SearchCriteriaDispatchContext,
  SearchCriteriaStateContext,
} from '@/shared-frontend/search/searchCriteriaContexts';
import {
  resetFilters,
  type SearchCriteriaAction,
  setCriteria,
  setFilter,
  setPage,
  setSort,
} from '@/shared-frontend/search/searchCriteriaReducer';

const makeSetters = (dispatch?: Dispatch<SearchCriteriaAction>) => {
  const send = (action: SearchCriteriaAction) => {
    // Checked when a change is sent and not when the hook runs, so a component without a provider
    // can still read the criteria.
    if (!dispatch) throw new ContextError('Missing SearchCriteriaDispatchContext');
    dispatch(action);
  };
  return {
    setCriteria: (criteria: Partial<ListingsSearchCriteria>) => send(setCriteria(criteria)),
    setFilter: <Name extends keyof ListingsFilters>(name: Name, value?: ListingsFilters[Name]) =>
      send(setFilter(name, value)),
    resetFilters: (filters?: ListingsFilters) => send(resetFilters(filters)),
    setPage: (page: number) => send(setPage(page)),
    setSort: (sort: ListingsSort) => send(setSort(sort)),
  };
};

/** The same object for as long as its content stays the same. */
const useSteady = <T>(value: T) => {
  const [held, setHeld] = useState(value);
  // Setting state while rendering makes React render again at once. That second pass finds equal
  // content and returns here, whereas without this check an object built anew each time would loop
  // without end.
  if (isSameValue(held, value)) return held;
  setHeld(value);
  return value;
};

/** `staticFilters` are those that survive a change of category. */
export const useSearchCriteria = ({
  staticFilterKeys = [],
}: {
  staticFilterKeys?: readonly string[];
} = {}) => {
  const criteria = useContext(SearchCriteriaStateContext);
  const setters = makeSetters(useContext(SearchCriteriaDispatchContext));
  const staticFilters = useSteady(makeStaticFilters(staticFilterKeys, criteria.filters));
  return { ...criteria, ...setters, staticFilters };
};
