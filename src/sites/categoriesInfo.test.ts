import { findParentBreedAttributes } from '@/shared-common/carried/findParentBreedAttributes';
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import {
  findCategoryAttributes,
  findCategoryMainAttribute,
} from '@/shared-common/catalogue/findCategoryAttributes';
import { makeAttributeKey, makeAttributeOptionKey } from '@/shared-common/keys/makeAttributeKey';
import { categoriesInfo as brindlewick } from '@/sites/brindlewick/categoriesInfo';
import { categoriesInfo as dravenmoor } from '@/sites/dravenmoor/categoriesInfo';
import { categoriesInfo as kestova } from '@/sites/kestova/categoriesInfo';
import { categoriesInfo as olvane } from '@/sites/olvane/categoriesInfo';
import { categoriesInfo as quarvit } from '@/sites/quarvit/categoriesInfo';
import { categoriesInfo as zelmora } from '@/sites/zelmora/categoriesInfo';
import texts from '@/translations/en/categoriesInfo.json';

const textAt = (key: string) =>
  key
    .replace('categoriesInfo:', '')
    .split('.')
    .reduce<unknown>((group, part) => (group as Record<string, unknown> | undefined)?.[part], texts);

test.each<[string, CategoriesInfo, number, number]>([
  ['brindlewick', brindlewick, 12, 311],
  ['kestova', kestova, 2, 265],
  ['zelmora', zelmora, 3, 214],
  ['quarvit', quarvit, 3, 288],
  ['dravenmoor', dravenmoor, 2, 305],
  ['olvane', olvane, 26, 0],
])(
  'the catalogue of %s is whole, and each of its names has a text',
  (_site, catalogue, categories, dogBreeds) => {
    const attributes = Object.values(catalogue).flat();
    const options = attributes.flatMap((attribute) => attribute.options);

    expect(Object.keys(catalogue)).toHaveLength(categories);
    expect(findCategoryMainAttribute(catalogue, 'pets.dogs')?.options ?? []).toHaveLength(dogBreeds);
    expect(new Set(options).size).toBe(options.length);
    expect(options.filter((key) => typeof textAt(makeAttributeOptionKey(key)) !== 'string')).toEqual([]);
    expect(
      attributes.filter(
        ({ name, filterable }) => filterable && typeof textAt(makeAttributeKey(name)) !== 'string',
      ),
    ).toEqual([]);
  },
);

test('lookups find entries by name and main mark, and nothing for a category that is not there', () => {
  expect(findCategoryMainAttribute(olvane, 'pets.horses')?.name).toBe('mainCategory');
  expect(findCategoryMainAttribute(brindlewick, 'pets')).toBeUndefined();
  expect(findCategoryAttributes(brindlewick, 'accessories')).toEqual([]);
  expect(findCategoryAttributes(brindlewick, 'constructor')).toEqual([]);
  expect(findCategoryAttributes(brindlewick, undefined)).toEqual([]);
  expect(
    findParentBreedAttributes({ categoriesInfo: kestova, category: 'pets.dogs', fieldName: 'Breed' }),
  ).toBeUndefined();

  findCategoryAttributes(brindlewick, 'pets').pop();
  expect(findCategoryAttributes(brindlewick, 'pets').map(({ options }) => options)).toEqual([
    [
      'pets.listingType.forSale',
      'pets.listingType.forAdoption',
      'pets.listingType.forStud',
      'pets.listingType.wanted',
    ],
  ]);
});
