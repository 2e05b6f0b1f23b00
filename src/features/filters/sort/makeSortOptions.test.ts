/*
 * Checks which sort options `makeSortOptions` offers, and in what order, for different places,
 * flags and site defaults. Expected values are written as one text and split at spaces, so a wrong
 * order fails as well as a missing option.
 */
import { ListingsSort } from '@/shared-common/enums/ListingsSort';
import { makeSortOptions } from './makeSortOptions';

const { newestFirst, relevance } = ListingsSort;
/**
 * Mirrors the values of `listingsSortOptions`; a change there has to be repeated here.
 */
const base = 'newestFirst oldestFirst cheapestFirst mostExpensiveFirst';
const town = { type: 'PostalTown', urlTree: '/uk/somerset/frome/' };
const region = { type: 'AdminRegion1', urlTree: '/uk/england/' };

test.each([
  ['no place', undefined, false, newestFirst, base],
  ['a region, which has no distances', region, false, newestFirst, base],
  ['a town', town, false, newestFirst, `${base} distance`],
  ['relevance as one more way', town, true, newestFirst, `${base} distance relevance`],
  ["relevance as the site's own way", town, false, relevance, `relevance ${base} distance`],
])('sorting with %s', (_case, location, isRelevanceSortingEnabled, defaultListingsSort, expected) => {
  const options = makeSortOptions(location, {
    isRelevanceSortingEnabled,
    marketplace: { defaultListingsSort },
  });
  expect(options.map(({ value }) => value)).toEqual(expected.split(' '));
});
