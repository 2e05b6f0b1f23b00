import { type ReactNode, useEffect, useLayoutEffect, useReducer, useRef, useState } from 'react';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { completeFilters, getFirstSearch } from '@/shared-frontend/search/completeFilters';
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

type Owner = { id?: string; number: number };
type Props = {
  children: ReactNode;
  criteria?: ListingsSearchCriteria;
  marketplace: MarketplaceConfig;
  /** Whose search it is, without an id a guest's. With another number begins the site's first search. */
  owner?: Owner;
  /** Hears of a changed search before it is drawn. */
  onChange?: (criteria: ListingsSearchCriteria) => void;
};

const guest: Owner = { number: 0 };

/** Holds the one search that the list, its controls and the filters share. */
export const ListingsSearchCriteriaController = ({
  children,
  criteria,
  marketplace,
  owner = guest,
  onChange,
}: Props) => {
  const reduce = (held: ListingsSearchCriteria, action: SearchCriteriaAction) =>
    searchCriteriaReducer(held, action, (filters) => completeFilters(filters, marketplace));
  const [state, dispatch] = useReducer(reduce, undefined, () => criteria ?? getFirstSearch(marketplace));

  const [lastOwner, setLastOwner] = useState(owner);
  const [isOfGuest, setIsOfGuest] = useState(false);
  if (owner !== lastOwner) {
    setLastOwner(owner);
    // What somebody has looked for as a guest stays theirs when they sign in.
    const isBroughtAlong = isOfGuest && owner.id !== undefined;
    if (owner.number !== lastOwner.number && !isBroughtAlong)
      dispatch(setCriteria(getFirstSearch(marketplace)));
    if (isBroughtAlong) setIsOfGuest(false);
  }

  useEffect(() => {
    if (criteria) dispatch(setCriteria(criteria));
  }, [criteria]);

  // Two changes may come before the next drawing: the second one builds on the first.
  const latest = useRef(state);
  useLayoutEffect(() => {
    latest.current = state;
  }, [state]);

  const change = (action: SearchCriteriaAction) => {
    const next = reduce(latest.current, action);
    if (next !== latest.current) onChange?.(next);
    if (next.filters !== latest.current.filters) setIsOfGuest(!owner.id);
    latest.current = next;
    dispatch(action);
  };

  return (
    <SearchCriteriaStateContext value={state}>
      <SearchCriteriaDispatchContext value={change}>{children}</SearchCriteriaDispatchContext>
    </SearchCriteriaStateContext>
  );
};
