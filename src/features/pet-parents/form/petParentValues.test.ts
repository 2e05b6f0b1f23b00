/*
 * Checks the way from a stored parent to the form and back to what is sent, and the schema's
 * refusals. The cases start from one stored dog and change only the values that they are about.
 */
import { ParentType } from '@/shared-common/schema.generated';
import type { OwnPetParent } from '../petParentParams';
import { makeAddPetParentSchema } from './AddPetParentSchema';
import {
  DEFAULT_PET_PARENT_FORM_VALUES,
  makeInitialValues,
  toCreateInput,
  toUpdateInput,
} from './petParentValues';

/**
 * Two photos, as the form shows the first alone and an update must not lose the second.
 */
const stored = {
  id: 'p',
  name: 'Clover',
  height: 36,
  description: 'Calm',
  dateOfBirth: '2022-01-08T00:00:00.000Z',
  breedKey: 'pets.dogs.breed.beagle',
  categoryKey: 'pets.dogs',
  media: [{ id: 'first' }, { id: 'second' }],
} as OwnPetParent;
const values = makeInitialValues(stored);

// toEqual takes a property that is undefined for one that is absent, so the expected object names
// only what is really sent.
test.each([
  ['nothing is changed', {}, {}],
  ['another photo takes the place of the first', { photo: 'new' }, { mediaIds: ['new', 'second'] }],
  ['what is emptied is taken away', { height: '', description: ' ' }, { height: null, description: null }],
  ['a comma is a point', { height: '12,5' }, { height: 12.5 }],
])('an edited parent: %s', (_name, changes, expected) => {
  // What is left out stays as another device has set it.
  expect(toUpdateInput({ ...values, ...changes }, stored)).toEqual(expected);
});

// Null becomes an empty text in the form. As this is what the form started with, it counts as
// unchanged, and no null goes out.
test('no birthday is invented, and nothing is taken away that was never there', () => {
  const bare = { ...stored, dateOfBirth: null, height: null, description: null };
  expect(toUpdateInput(makeInitialValues(bare), bare)).toEqual({});
});

// Written to JSON and read back, the input loses its undefined fields: the height, birthday and
// description that nobody typed. The category is the default one.
test('a new parent is sent with what is known of it', () => {
  const typed = { ...DEFAULT_PET_PARENT_FORM_VALUES, name: ' Fennel ', photo: 'f', breedKey: 'b' };
  expect(JSON.parse(JSON.stringify(toCreateInput(typed, ParentType.Father)))).toEqual({
    parentType: 'Father',
    name: 'Fennel',
    mediaId: 'f',
    breedKey: 'b',
    categoryKey: 'pets.dogs',
  });
});

test.each([
  ['a name of blanks', { name: '  ' }],
  ['a height of nought', { height: '0' }],
  ['a height in letters', { height: 'tall' }],
  ['no photo', { photo: undefined }],
])('%s is refused', async (_name, changes) => {
  // The second check is the counterpart: the same values with a good height pass, so the refusal
  // above comes from the changed value and not from the rest.
  const schema = makeAddPetParentSchema();
  await expect(schema.isValid({ ...values, ...changes })).resolves.toBe(false);
  await expect(schema.isValid({ ...values, height: '0,5' })).resolves.toBe(true);
});
