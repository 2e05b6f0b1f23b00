/*
 * Checks the advert properties for a full, a sparse and an absent listing, and the conversion of
 * prices to euros. Expected records spread the empty one first, so a row names only what differs
 * from it.
 */
import { Currency } from '@/shared-common/enums/Currency';
import { convertAnalyticsPriceToEur } from './convertAnalyticsPriceToEur';
import { emptyTrackingAdvertProperties, getTrackingAdvertProperties } from './getTrackingAdvertProperties';

/**
 * The null entry makes sure that lookups pass over gaps. The `'0'` males come out as undefined,
 * which `toEqual` treats like a property that is not there.
 */
const attributes = [
  null,
  { key: 'breed', value: 'pets.dogs.breed.beagle' },
  { key: 'sex', value: 'pets.dogs.sex.male' },
  { key: 'numberOfFemales', value: '2' },
  { key: 'numberOfMales', value: '0' },
];

test.each([
  [
    'a litter',
    {
      id: 'l-1',
      category: 'pets.dogs',
      attributes,
      generalInformation: { price: { amount: 1000 }, location: { city: 'Leeds' } },
    },
    {
      ...emptyTrackingAdvertProperties,
      'Ad Category': 'pets',
      'Ad Subcategory': 'dogs',
      'Ad Location': 'Leeds',
      'Ad Pet Breed': 'pets.dogs.breed.beagle',
      'Ad ID': 'l-1',
      'Ad Price': '1000',
      'Ad Price EUR': 1200,
      'Ad Price Local': 1000,
      'Female Pets Count': 2,
      'Ad Pet Sex': 'male',
    },
  ],
  [
    'a pet of which little is known',
    { id: 'l-2', petId: 'p-1', attributes: [] },
    { ...emptyTrackingAdvertProperties, 'Ad ID': 'l-2', 'Pet ID': 'p-1', 'Ad Pet Sex': '' },
  ],
  ['no listing', undefined, emptyTrackingAdvertProperties],
])('the advert properties of %s', (_name, listing, expected) => {
  expect(getTrackingAdvertProperties(listing)).toEqual(expected);
});

// 1000 × 0.087 is 87, and 19.99 × 1.2 is 23.988, which rounds to 23.99. An undefined amount counts
// as 0.
test.each([
  [Currency.SEK, 1000, 87],
  [Currency.GBP, 19.99, 23.99],
  [Currency.EUR, undefined, 0],
])('in euros: %s %s', (code, amount, euros) => {
  expect(convertAnalyticsPriceToEur({ currency: { code } }, amount)).toBe(euros);
});
