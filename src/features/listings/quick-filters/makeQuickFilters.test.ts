import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { getBrindlewickDomain } from '@/sites/brindlewick/domain';
import { getKestovaDomain } from '@/sites/kestova/domain';
import { getOlvaneDomain } from '@/sites/olvane/domain';
import type { SiteDomain } from '@/sites/SiteDomain';
import { makeQuickFilters, type QuickFilters } from './makeQuickFilters';

/** The row as a person sees it: what leads back or to the start, then the chips, the chosen one in brackets. */
const describeRow = ({ filterName, filterOptions, filterValue, shouldHaveBackBtn }: QuickFilters) => {
  const start = filterName === 'category' ? ['start'] : [];
  const chips = filterOptions.map(({ value }) => {
    const name = value.split('.').at(-1);
    return value === filterValue ? `[${name}]` : name;
  });
  return [...(shouldHaveBackBtn ? ['back'] : start), ...chips].join(' ');
};

test.each<[string, () => SiteDomain, ListingsFilters, string]>([
  ['nothing chosen', getOlvaneDomain, {}, 'start pets accessories services properties'],
  ['several categories lead back', getOlvaneDomain, { category: 'properties' }, 'back appartment farm land'],
  [
    'one category leaves nothing to go back to',
    getBrindlewickDomain,
    { category: 'pets' },
    'start dogs cats',
  ],
  ['only the listing types of that kind', getOlvaneDomain, { category: 'properties.farm' }, 'back [forSale]'],
  [
    'the site deals in dogs alone',
    getKestovaDomain,
    { category: 'pets.dogs' },
    '[forSale] forAdoption forStud',
  ],
  [
    'a listing type chosen',
    getBrindlewickDomain,
    { category: 'pets.dogs', listingType: 'pets.listingType.forStud' },
    'back forSale forAdoption [forStud]',
  ],
])('%s', (_case, getSite, filters, row) => {
  expect(describeRow(makeQuickFilters(filters, getSite()))).toMatch(row);
});
