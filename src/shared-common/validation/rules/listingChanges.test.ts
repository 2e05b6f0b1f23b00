import { failuresOf } from '@/shared-common/validation/testing/failuresOf';
import { schemaBuilder } from '../schemaBuilder';

const { date, number, string } = schemaBuilder;
const weeksAgo = (weeks: number) => new Date(Date.now() - weeks * 7 * 24 * 60 * 60 * 1000 - 1000);
const refused = ['field.cannotBeChangedForActiveListing'];

const birth = weeksAgo(2);
const stored = {
  numberOfMales: '2',
  numberOfFemales: '3',
  dateOfBirth: String(birth.getTime()),
  breed: 'beagle',
  size: 3,
};
const savedListingCategoryAttributes = Object.entries(stored).map(([name, value]) => ({ name, value }));

const store = (
  males: number,
  { age = 2, females = 3, ...context }: { age?: number; females?: number; [name: string]: unknown } = {},
) => ({
  listing: {
    id: '1',
    category: 'pets.dogs',
    attributes: { numberOfMales: males, numberOfFemales: females, dateOfBirth: weeksAgo(age).toISOString() },
  },
  savedListing: { status: 'Active' },
  savedListingCategoryAttributes,
  ...context,
});
const males = number().isAttributeUnchanged('numberOfMales');
const dateOfBirth = date().isAttributeUnchanged('dateOfBirth');
const breed = string().isAttributeUnchanged('breed');

test.each([
  ['a pug that was a beagle', breed, 'pug', store(2), refused],
  ['the same beagle', breed, 'beagle', store(2), []],
  ['a number that was a text', number().isAttributeUnchanged('size'), '3', store(2), []],
  ['an attribute that was never stored', string().isAttributeUnchanged('sex'), 'male', store(2), []],
  ['a pug in a draft', breed, 'pug', store(2, { savedListing: { status: 'PendingPayment' } }), []],
  ['a pug in an expired listing', breed, 'pug', store(2, { savedListing: { status: 'Expired' } }), refused],
  ['a pug without anything to compare with', breed, 'pug', {}, []],

  ['a young female that is a male', males, 3, store(3, { females: 2 }), []],
  ['one more young male', males, 3, store(3), refused],
  ['a female that is a male after four weeks', males, 3, store(3, { females: 2, age: 4 }), refused],
  ['one more male of a litter told pet by pet', males, 3, store(3, { listing: { petsInLitter: [] } }), []],
  [
    'one more male, allowed by hand',
    males,
    3,
    store(3, { validationOverrides: { skipNumberOfPetsValidation: true } }),
    [],
  ],
  ['one more male of a listing that is not there', males, 3, store(3, { listing: null }), refused],

  ['the same birthday as a date', dateOfBirth, birth.toISOString(), store(2), []],
  ['another birthday', dateOfBirth, weeksAgo(3), store(2), refused],
  [
    'another birthday, allowed by hand',
    dateOfBirth,
    weeksAgo(3),
    store(2, { validationOverrides: { skipDateOfBirthChangedValidation: true } }),
    [],
  ],
])('saved: %s', (_case, schema, value, context, expected) => {
  expect(failuresOf(schema, value, context)).toEqual(expected);
});

const form = (category: string, age: number | undefined, listing: object = {}) => {
  const attributes = { ...stored, dateOfBirth: age && weeksAgo(age).getTime() };
  return {
    listingState: { id: '1', status: 'Active', category, attributes, ...listing },
    initialListingState: { attributes },
  };
};

test.each([
  ['kittens of five weeks', form('pets.cats', 5), []],
  ['kittens of six weeks', form('pets.cats', 6), refused],
  ['puppies of three weeks', form('pets.dogs', 3), refused],
  ['grown puppies of a draft', form('pets.dogs', 9, { status: 'Draft' }), []],
  ['grown puppies of a listing without an id', form('pets.dogs', 9, { id: undefined }), []],
  ['pets without a birthday', form('pets.dogs', undefined), refused],
])('in a form: one more of %s', (_case, context, expected) => {
  expect(failuresOf(males, 3, context)).toEqual(expected);
});
