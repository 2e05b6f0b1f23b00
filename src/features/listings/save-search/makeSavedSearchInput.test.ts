import { getBrindlewickDomain } from '@/sites/brindlewick/domain';
import { makeSavedSearchInput } from './makeSavedSearchInput';

const site = getBrindlewickDomain();
const filters = { category: 'pets.dogs', petStatus: ['Available' as const] };

test.each([
  ['litters', false, {}],
  ['single pets', true, { petFilters: { petStatus: ['Available'] } }],
])('a search for %s is kept without its order, page and boosted adverts', (_case, isPetSearch, more) => {
  const input = makeSavedSearchInput('Dogs', {
    ...site,
    criteria: { filters, sort: 'cheapestFirst', page: 3 },
    isPetListingSearchEnabled: isPetSearch,
  });
  expect(input).toEqual({
    name: 'Dogs',
    filters: { category: 'pets.dogs', status: ['Active'], attributes: [] },
    ...more,
  });
});
