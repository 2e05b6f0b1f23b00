import {
  getListingsSearchTileHighlightedAttribute,
  type HighlightedListing,
  makeHighlightedAttributes,
  makeListingsSearchTileDetails,
} from '@/shared-frontend/listings/makeHighlightedAttributes';
import { marketplace } from '@/sites/brindlewick/marketplace';
import { setupTranslations, t } from '@/translations/i18n';

beforeAll(() => setupTranslations('en'));

/** The line under the title, then the row of facts. */
const describeCard = (category: string, attributes: Record<string, string>, isPet = false) => {
  const listing: HighlightedListing = {
    category,
    attributes: Object.entries(attributes).map(([key, value]) => ({ key, value })),
    ...(isPet && { petSlug: 'rex' }),
  };
  const highlighted = makeHighlightedAttributes({ listing, t, marketplace, today: Date.now() });
  const facts = makeListingsSearchTileDetails(highlighted, '£900').map(({ key, value }) => [key, value]);
  return [getListingsSearchTileHighlightedAttribute(highlighted), Object.fromEntries(facts)];
};

const mixed = 'pets.dogs.breed.mixedBreed';
const cross = { breed: mixed, motherBreed: 'pets.dogs.breed.poodle' };
const price = '£900';

test.each<[string, string, Record<string, string>, boolean, unknown, unknown]>([
  [
    'a cross is named after its parents, a litter counts its sexes',
    'pets.dogs',
    { ...cross, fatherBreed: 'pets.dogs.breed.labradorRetriever', numberOfMales: '2', numberOfFemales: '0' },
    false,
    'Poodle & Labrador Retriever Hybrid',
    { numberOfPets: [{ icon: 'Male', value: '2' }], price },
  ],
  [
    'one mixed parent is still a cross',
    'pets.dogs',
    { ...cross, fatherBreed: mixed },
    false,
    'Poodle & Mixed Breed Hybrid',
    { numberOfPets: [], price },
  ],
  [
    'two mixed parents are none, and a single pet has a sex',
    'pets.dogs',
    { breed: mixed, motherBreed: mixed, fatherBreed: mixed, sex: 'pets.dogs.sex.female' },
    true,
    'Mixed Breed',
    { sex: 'Female', price },
  ],
  [
    'no breed, no line',
    'pets.rabbits',
    { sex: 'pets.rabbits.sex.male' },
    false,
    undefined,
    { sex: 'Male', price },
  ],
  ['a category without highlights', 'services.horseBoarding', { breed: mixed }, false, undefined, { price }],
])('%s', (_name, category, attributes, isPet, headline, facts) => {
  expect(describeCard(category, attributes, isPet)).toEqual([headline, facts]);
});
