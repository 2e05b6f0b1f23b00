/*
 * Shares the search state and its dispatch through two React contexts, so a component that reads
 * just the dispatch is not rendered again when the criteria change.
 */
import { createContext, type Dispatch } from 'react';
import type { ListingsSearchCriteria } from '@/shared-frontend/search/ListingsSearchCriteria';
import { defaultCriteria, type SearchCriteriaAction } from '@/shared-frontend/search/searchCriteriaReducer';

export const SearchCriteriaStateContext = createContext<ListingsSearchCriteria>(defaultCriteria);
/**
 * Undefined outside a provider, so a consumer must check it before dispatching.
 */
export const SearchCriteriaDispatchContext = createContext<Dispatch<SearchCriteriaAction> | undefined>(
  undefined,
);
