/*
 * Tests the search criteria hook inside its controller: the starting state, the steadiness of the
 * static filters, changes in quick succession and the fate of a search when its owner changes. The
 * wrapper reads the shared `owner` at each render, so assigning it and then calling `rerender`
 * plays a sign-in or sign-out. The last test leaves the controller out and sees only the context
 * defaults.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { ContextError } from '@/shared-common/ContextError';
import { ListingsSearchCriteriaController } from '@/shared-frontend/search/ListingsSearchCriteriaController';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { marketplace } from '@/sites/kestova/marketplace';

const onChange = jest.fn();
/**
 * Keeps its value from one test to the next, so a test that depends on the owner assigns it before
 * rendering.
 */
let owner: { id?: string; number: number } = { number: 0 };
const wrapper = ({ children }: { children: ReactNode }) => (
  <ListingsSearchCriteriaController marketplace={marketplace} owner={owner} onChange={onChange}>
    {children}
  </ListingsSearchCriteriaController>
);

test('the search starts as the site does, and its lasting filters stay the same object while others change', () => {
  const { result } = renderHook(useListingsSearchCriteria, { wrapper });
  expect(result.current).toMatchObject({
    filters: { category: 'pets.dogs', includeMixWithPureParent: false },
    page: 1,
    staticFilters: {},
  });

  act(() => result.current.setFilter('price', { gte: 5 }));
  const { staticFilters } = result.current;
  expect(staticFilters).toEqual({ price: { gte: 5 } });

  act(() => result.current.setFilter('breed', ['pets.dogs.breed.pug']));
  expect(result.current.filters).toMatchObject({ price: { gte: 5 }, breed: ['pets.dogs.breed.pug'] });
  // `toBe` compares identity: a new object with equal content would fail here.
  expect(result.current.staticFilters).toBe(staticFilters);
});

test('a change that comes before the last one is drawn asks for both', () => {
  const { result } = renderHook(useListingsSearchCriteria, { wrapper });
  // The setters are taken once, so the second call uses one from the first render. If changes were
  // merged into the criteria seen at that render, the price would wipe out the keyword.
  const { setFilter } = result.current;
  act(() => setFilter('keyword', 'red'));
  act(() => setFilter('price', { lte: 900 }));
  const both = { keyword: 'red', price: { lte: 900 } };
  expect(onChange.mock.lastCall?.[0].filters).toMatchObject(both);
  expect(result.current.filters).toMatchObject(both);
});

/**
 * `number` tells a guest before a sign-in from one after a sign-out. `nobody` shares 0 with `ann`,
 * so the search passes between them, while `{ number: 1 }` after `ann` starts without it.
 */
const ann = { id: 'ann', number: 0 };
const bob = { id: 'bob', number: 1 };
const nobody = { number: 0 };

// Each row lists the owners in turn. The keyword is set under the first and looked for under the
// last.
test.each([
  ['a guest’s goes along to the sign-in', [nobody, ann], true],
  ['and ends with that person’s sign-out', [nobody, ann, { number: 1 }], false],
  ['a person’s waits for them', [ann, nobody, ann], true],
  ['and is no business of the next one', [ann, nobody, bob], false],
])('whose search it is: %s', (_name, [first = nobody, ...others], isKept) => {
  owner = first;
  const { result, rerender } = renderHook(useListingsSearchCriteria, { wrapper });
  act(() => result.current.setFilter('keyword', 'red'));
  for (const next of others) {
    owner = next;
    rerender({});
  }
  expect(result.current.filters.keyword).toBe(isKept ? 'red' : undefined);
});

test('what a guest looks for stays theirs, though the search before was somebody else’s', () => {
  owner = ann;
  const { result, rerender } = renderHook(useListingsSearchCriteria, { wrapper });
  owner = nobody;
  rerender({});
  // The change is made while nobody is signed in, which makes the search the guest's, and so it
  // follows into the sign-in as `bob`. In the last row of the table above it was set by `ann` and
  // did not.
  act(() => result.current.setFilter('keyword', 'red'));
  owner = bob;
  rerender({});
  expect(result.current.filters.keyword).toBe('red');
});

test('outside the app the search can be read but not changed', () => {
  const { result } = renderHook(useListingsSearchCriteria);
  expect(result.current.filters).toEqual({});
  expect(() => result.current.setPage(2)).toThrow(new ContextError('Missing SearchCriteriaDispatchContext'));
});
