/*
 * Checks which attributes end up in a pedigree and which of two values for the same ancestor wins.
 */
import { readPedigree } from './useListingDetailsPedigree';

// 'Thunder' replaces 'Old', but the empty sire after it changes nothing, because empty values are
// dropped before the rest are merged. The breed is left out since it is no ancestor.
test('a pedigree keeps names as they are, the later of two, and nothing that is empty', () => {
  const attributes = [
    null,
    { key: 'dam', value: 'pets.horses.breed.arab' },
    { key: 's-s', value: '' },
    { key: 'sire', value: 'Old' },
    { key: 'sire', value: 'Thunder' },
    { key: 'sire', value: '' },
    { key: 'breed', value: 'pets.horses.breed.arab' },
  ];
  expect(readPedigree({ attributes })).toEqual({ dam: 'pets.horses.breed.arab', sire: 'Thunder' });
});
