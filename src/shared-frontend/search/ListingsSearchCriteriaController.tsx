import { type ReactNode, useEffect, useReducer } from 'react';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { getInitialListingsSearchCriteria } from '@/shared-frontend/search/getInitialListingsSearchCriteria';
import { keepOfferedFilters } from '@/shared-frontend/search/keepOfferedFilters';
import type { ListingsSearchCriteria } from '@/shared-frontend/search/ListingsSearchCriteria';
import {
  SearchCriteriaDispatchContext,
  SearchCriteriaStateContext,
} from '@/shared-frontend/search/searchCriteriaContexts';
import {
  type SearchCriteriaAction,
  searchCriteriaReducer,
  setCriteria,
} from '@/shared-frontend/search/searchCriteriaReducer';

type Props = { children: ReactNode; criteria?: ListingsSearchCriteria; marketplace: MarketplaceConfig };

/** Holds the one search that the list, its controls and the filters share. */
export const ListingsSearchCriteriaController = ({ children, criteria, marketplace }: Props) => {
  const [state, dispatch] = useReducer(
    (held: ListingsSearchCriteria, action: SearchCriteriaAction) =>
      keepOfferedFilters(searchCriteriaReducer(held, action), marketplace),
    undefined,
    () => criteria ?? getInitialListingsSearchCriteria({ marketplace }),
  );

  useEffect(() => {
    if (criteria) dispatch(setCriteria(criteria));
  }, [criteria]);

  return (
    <SearchCriteriaStateContext value={state}>
      <SearchCriteriaDispatchContext value={dispatch}>{children}</SearchCriteriaDispatchContext>
    </SearchCriteriaStateContext>
  );
};
