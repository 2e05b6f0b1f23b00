/*
 * Checks which level of categories the screen shows for a choice, where back leads from there, and
 * which type of advert a new category gets. The cases run on the real domains of three sites, so a
 * change to their categories can change the results here.
 */
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { getBrindlewickDomain } from '@/sites/brindlewick/domain';
import { getKestovaDomain } from '@/sites/kestova/domain';
import { getOlvaneDomain } from '@/sites/olvane/domain';
import type { SiteDomain } from '@/sites/SiteDomain';
import { makeFilter } from '../model/makeFilter';
import { findCategoryLevel } from './categoryLevels';
import { filtersOfCategory } from './filtersOfCategory';

/**
 * Builds the options as the panel does, through makeFilter. String as translate returns the keys
 * as labels, and the check on renderAs narrows the type; without a category filter the list is
 * empty.
 */
const optionsOn = ({ marketplace, categoriesInfo }: SiteDomain, filters: ListingsFilters = {}) => {
  const filter = makeFilter('category', {
    filters,
    marketplace,
    categoriesInfo,
    locationOptions: [],
    translate: String,
  });
  return filter?.renderAs === 'category' ? filter.options : [];
};

const brindlewick = getBrindlewickDomain();
const kestova = getKestovaDomain();
const olvane = getOlvaneDomain();
const topOfOlvane = 'pets.horses accessories services properties';
const accessories = olvane.marketplace.subcategories.accessories?.join(' ') ?? '';

// Columns are the site, the chosen category, the values shown, and whether back closes the screen.
// Joining the values with spaces checks their order too.
test.each<[string, SiteDomain, string | undefined, string, boolean]>([
  ['a single choice is none', kestova, 'pets.dogs', '', true],
  [
    'only kinds of pets',
    brindlewick,
    'pets',
    brindlewick.marketplace.subcategories.pets?.join(' ') ?? '',
    true,
  ],
  ['nothing chosen yet', olvane, undefined, topOfOlvane, true],
  ['horses are the only pets', olvane, 'pets.horses', topOfOlvane, true],
  ['a category with more below it', olvane, 'accessories', accessories, false],
  ['its neighbours', olvane, 'accessories.horseEquipment', accessories, false],
])('category screen: %s', (_case, site, chosen, shown, shouldCloseOnBack) => {
  // With accessories chosen, its subcategories are shown and back goes up, as it has options. With
  // pets.horses on the same site the top level stays and back closes.
  const level = findCategoryLevel(optionsOn(site), chosen);
  expect(level.categories.map(({ value }) => value).join(' ')).toBe(shown);
  expect(level.shouldCloseOnBack).toBe(shouldCloseOnBack);
});

test.each([
  [
    'stays where it is offered',
    brindlewick,
    'pets.cats',
    'pets.listingType.forAdoption',
    'pets.listingType.forAdoption',
  ],
  [
    'gives way where it is not',
    olvane,
    'accessories',
    'pets.listingType.forSale',
    'accessories.listingType.forSale',
  ],
  ['is the first one without a choice', brindlewick, 'pets.cats', undefined, 'pets.listingType.forSale'],
])('the type of advert %s', (_case, site, category, listingType, expected) => {
  expect(filtersOfCategory(category, listingType, site)).toEqual({ category, listingType: expected });
});
