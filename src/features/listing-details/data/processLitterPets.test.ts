import { processLitterPets } from './processLitterPets';

const pets = ['Bramble', 'DefaultPet', 'defaultpet', 'Sorrel'].map((name) => ({
  id: name,
  name,
  slug: name.toLowerCase(),
}));

test.each([
  ['no answer yet', undefined, undefined, []],
  ['every pet with a name', pets, undefined, ['Bramble', 'defaultpet', 'Sorrel']],
  ['the others of the pet shown', pets, 'bramble', ['defaultpet', 'Sorrel']],
  ['an empty slug leaves nobody out', [{ id: 'a', name: 'Ash', slug: '' }], '', ['Ash']],
])('%s', (_name, litter, shown, expected) => {
  expect(processLitterPets(litter, shown).map(({ name }) => name)).toEqual(expected);
});
