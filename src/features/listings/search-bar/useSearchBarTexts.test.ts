/*
 * Checks both lines of the search bar against the English translations; the hook is called as a
 * plain function, since it holds no state or effect.
 */
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { setupTranslations } from '@/translations/i18n';
import { useSearchBarTexts } from './useSearchBarTexts';

// The expected texts are translated ones, so the translations must be there before the first case.
beforeAll(() => setupTranslations('en'));

const dogs = { category: 'pets.dogs', listingType: 'pets.listingType.forSale' };
const beagle = 'pets.dogs.breed.beagle';

// Each row gives the filters, the name of the main attribute, then the first and the second line.
test.each<[string, ListingsFilters, string | undefined, string | undefined, string | undefined]>([
  ['a price alone', { price: { lte: 5 } }, undefined, undefined, undefined],
  ['all pets', { category: 'pets' }, undefined, 'Pets ', 'All Pets'],
  ['all dogs', dogs, 'breed', 'Pets > Dogs', 'All Breed'],
  ['a breed', { ...dogs, breed: [beagle] }, 'breed', 'Pets > Dogs', 'Beagle'],
  ['two breeds', { ...dogs, breed: [beagle, 'pets.dogs.breed.pug'] }, 'breed', 'Pets > Dogs', 'Puppies'],
  ['horses of any use', { category: 'pets.horses' }, 'mainCategory', 'Pets > Horses', 'All main categories'],
])('%s', (_case, filters, mainAttributeName, mainText, secondaryText) => {
  expect(useSearchBarTexts({ filters, mainAttributeName })).toEqual({ mainText, secondaryText });
});
