/*
 * Checks that news from an advert's page reaches the one card it belongs to, and that results
 * without news keep their identity.
 */
import { renewCards } from './renewCards';

const info = (amount: number) => ({ title: 'Rex', price: { amount }, hidePrice: null });
const card = (petId: string, changes: object = {}) => ({
  id: 'a',
  petId,
  attributes: [],
  images: [{}],
  generalInformation: info(1750),
  ...changes,
});
/**
 * Both cards have the id `a`, as pets of one litter do, so only `petId` can tell them apart.
 */
const pets = (changes?: object) => ({
  getPetListingsForSearch: { boostedListings: [card('max')], regularListings: [card('rex', changes)] },
});

test.each([
  [
    'a new price',
    { generalInformation: { ...info(77), description: 'Long' } },
    { generalInformation: info(77) },
  ],
  ['a pet that has gone home', { petStatus: 'Rehomed' }, { petStatus: 'Rehomed' }],
])('a card takes %s over from its page, and nothing else', (_case, news, expected) => {
  const available = { petStatus: 'Available' };
  // The page has three images and may have a description. The card must keep its single image and
  // take over no description.
  const page = { id: 'a', petId: 'rex', images: [{}, {}, {}], ...news };
  expect(renewCards(pets(available), page)).toEqual(pets({ ...available, ...expected }));
});

test.each([
  ['tells nothing new', { id: 'a', petId: 'rex', generalInformation: info(1750) }],
  ['is of another pet of the litter', { id: 'a', petId: 'ash', generalInformation: info(77) }],
])('the results stay the very same when the page %s', (_case, page) => {
  const results = pets();
  // `toBe` and not `toEqual`: an equal copy would already count as a change.
  expect(renewCards(results, page)).toBe(results);
});
