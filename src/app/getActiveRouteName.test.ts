import { getActiveRouteName } from './getActiveRouteName';

const feed = { name: 'ListingsAll' };
const details = { name: 'ListingDetails' };

test.each([
  ['no state yet', undefined, undefined],
  ['no routes', { routes: [] }, undefined],
  ['the focused one of several', { index: 1, routes: [feed, details] }, 'ListingDetails'],
  ['the first without a focus', { routes: [feed, details] }, 'ListingsAll'],
  [
    'the deepest',
    { routes: [{ name: 'MainApp', state: { index: 1, routes: [feed, details] } }] },
    'ListingDetails',
  ],
  [
    'nothing where a nested state is still empty',
    { routes: [{ name: 'MainApp', state: { routes: [] } }] },
    undefined,
  ],
])('%s', (_name, state, expected) => {
  expect(getActiveRouteName(state)).toBe(expected);
});
