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

type Props = {
  children: ReactNode;
  criteria?: ListingsSearchCriteria;
  marketplace: MarketplaceConfig;
  /** Hears of a changed search before it is drawn. */
  onChange?: (criteria: ListingsSearchCriteria) => void;
};

/** Holds the one search that the list, its controls and the filters share. */
export const ListingsSearchCriteriaController = ({ children, criteria, marketplace, onChange }: Props) => {
  const reduce = (held: ListingsSearchCriteria, action: SearchCriteriaAction) =>
    keepOfferedFilters(searchCriteriaReducer(held, action), marketplace);
  const [state, dispatch] = useReducer(
    reduce,
    undefined,
    () => criteria ?? getInitialListingsSearchCriteria({ marketplace }),
  );

  useEffect(() => {
    if (criteria) dispatch(setCriteria(criteria));
  }, [criteria]);

  const change = (action: SearchCriteriaAction) => {
    const next = reduce(state, action);
    if (next !== state) onChange?.(next);
    dispatch(action);
  };

  return (
    <SearchCriteriaStateContext value={state}>
      <SearchCriteriaDispatchContext value={change}>{children}</SearchCriteriaDispatchContext>
    </SearchCriteriaStateContext>
  );
};
