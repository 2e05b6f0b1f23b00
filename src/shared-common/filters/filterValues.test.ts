import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import { findCategoryAttributes } from '@/shared-common/catalogue/findCategoryAttributes';
import { dateOfBirthAgeRanges } from '@/shared-common/filters/ageFilter';
import { filtersDefinitions } from '@/shared-common/filters/filtersDefinitions';
import { AttributeValueUnit, makeValueToUnit } from '@/shared-common/filters/makeValueToUnit';
import { oncePerCategory } from '@/shared-common/filters/oncePerCategory';
import { InvalidRange } from '@/shared-common/filters/ranges';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';

const marketplace = { currency: { symbol: '£' }, listingTypesByCategory: {} } as MarketplaceConfig;
const translate = (key: string, values?: Record<string, unknown>) =>
  [key.split(/[:.]/).at(-1), values && Object.values(values)].filter(Boolean).join(' ');

const definitionOf = (name: string) => {
  const definition = filtersDefinitions[name];
  if (!definition) throw new Error(`There is no filter ${name}`);
  return definition;
};
const urlPartOf = (name: string, value: unknown) =>
  definitionOf(name).transformFilterToUrl(value, translate, {}, marketplace);
const chipsOf = (name: string, value: unknown) =>
  definitionOf(name)
    .transformFilterToChips?.(value, translate, marketplace)
    .map(({ label }) => label);

test('what is missing in the catalogue or in a value stays missing', () => {
  const breed = { name: 'breed' } as CategoriesInfo[string][number];
  expect(findCategoryAttributes({ dogs: [undefined, breed] } as unknown as CategoriesInfo, 'dogs')).toEqual([
    breed,
  ]);
  expect(makeValueToUnit(1.609344)(undefined, AttributeValueUnit.Display)).toBeUndefined();
  const makeOptions = jest
    .fn()
    .mockReturnValueOnce([])
    .mockReturnValue([{ value: 'pug' }]);
  const read = oncePerCategory(makeOptions);
  const context = { category: 'dogs' } as Parameters<typeof read>[0];
  expect([read(context), read(context), read(context)].map((options) => options?.length)).toEqual([0, 1, 1]);
  expect(makeOptions).toHaveBeenCalledTimes(2);
});

beforeAll(() => {
  jest.useFakeTimers({ now: new Date('2026-06-15') });
});

const { 1: young, 3: grown } = dateOfBirthAgeRanges;

test.each<[string, string, unknown, unknown, unknown, unknown, string[]]>([
  ['ages', 'dateOfBirth', ['1', '3', '9'], { ages: [young, grown] }, ['1', '3'], [1, 3], ['first', 'third']],
  [
    'ages in years',
    'birthYear',
    ['2', '10'],
    { integer: { lte: 2024, gte: 2016 } },
    ['2', '10'],
    '2024,2016',
    ['2 year 2 - 10 year 10'],
  ],
  [
    'no age above the oldest',
    'birthYear',
    ['', '50'],
    { integer: { gte: 1988 } },
    ['', '38'],
    ',1988',
    ['to 38 year 38'],
  ],
  [
    'whole years',
    'birthYear',
    ['2.6', ''],
    { integer: { lte: 2023 } },
    ['3', ''],
    '2023,',
    ['from 3 year 3'],
  ],
  [
    'a height class',
    'height',
    ['108', '130'],
    { integer: { gte: 108, lte: 130 } },
    ['108', '130'],
    '108,130',
    ['bPonny - bPonny'],
  ],
  [
    'whole centimetres',
    'height',
    ['149.5', ''],
    { integer: { gte: 150 } },
    ['150', ''],
    '150,',
    ['from 150cm'],
  ],
  ['a price with pence', 'price', ['', '99.5'], { lte: 99.5 }, ['', '99.5'], ',99.5', ['to £99.5']],
  [
    'a price range',
    'price',
    ['100', '500'],
    { gte: 100, lte: 500 },
    ['100', '500'],
    '100,500',
    ['£100 - £500'],
  ],
  ['rooms', 'rooms', 3, 3, 3, 3, ['room 3']],
  ['many rooms', 'rooms', 5, { integer: { gte: 5 } }, 5, 5, ['roomsMore']],
  ['a living area', 'livingArea', 2, { integer: { gte: 20, lte: 49 } }, 2, 2, ['20㎡ - 49㎡']],
  [
    'a living area by its words',
    'livingArea',
    ['20㎡', '49㎡'],
    { integer: { gte: 20, lte: 49 } },
    2,
    2,
    ['20㎡ - 49㎡'],
  ],
  ['a rating', 'sellerRating', ['4,'], { integer: { gte: 4 } }, ['4'], '4,', ['4+ rating']],
  [
    'transport',
    'transportation',
    ['included', 'x'],
    ['included'],
    ['included'],
    'included',
    ['includeTransportTitle'],
  ],
])('%s: stored, shown again, linked and named', (_case, name, chosen, held, shown, urlPart, chips) => {
  const { valueToFilter, filterToValue } = definitionOf(name);
  expect(valueToFilter?.(chosen, marketplace)).toStrictEqual(held);
  expect(filterToValue?.(held, marketplace)).toStrictEqual(shown);
  expect(urlPartOf(name, held)).toStrictEqual(urlPart);
  expect(chipsOf(name, held)).toStrictEqual(chips);
});

test.each([
  ['birthYear', ['', '']],
  ['height', ['', '']],
  ['price', ['', '']],
  ['rooms', ''],
  ['livingArea', undefined],
  ['sellerRating', ['abc']],
  ['transportation', ['x']],
])('%s: an empty choice sets nothing', (name, chosen) => {
  expect(definitionOf(name).valueToFilter?.(chosen, marketplace)).toBeUndefined();
});

test('values that a saved search or a link brought', () => {
  expect(definitionOf('rooms').filterToValue?.(['3'], marketplace)).toBe(3);
  expect(chipsOf('rooms', ['3'])).toEqual(['room 3']);
  expect(urlPartOf('price', { gt: 100 })).toBe('100,');
  expect(
    definitionOf('dateOfBirth').filterToValue?.({ ages: [{ lte: young?.lte, gte: undefined }] }, marketplace),
  ).toEqual(['1']);
  expect(urlPartOf('breed', 'pets.dogs.breed.beagle')).toEqual(['beagle']);
  expect(urlPartOf('sex', 'pets.dogs.sex.male')).toEqual([]);
  expect(chipsOf('support', ['hasIdentityVerified', 'x'])).toEqual(['identityVerified']);
  expect(urlPartOf('excludePureBredParents', false)).toBe(false);
  expect(urlPartOf('includeMixWithPureParent', false)).toBeUndefined();
});

test('a range that is no choice is told as such', () => {
  const { filterToValue } = definitionOf('rooms');
  expect(() => filterToValue?.({ integer: { gte: 3 } }, marketplace)).toThrow(
    new InvalidRange('Invalid range: {"gte":3}'),
  );
  expect(() => urlPartOf('livingArea', { integer: { gte: 20 } })).toThrow(InvalidRange);
});

test.each(Object.entries(filtersDefinitions))(
  '%s stands under its name and takes any value',
  (name, definition) => {
    expect(definition.name).toBe(name);
    for (const value of [
      undefined,
      null,
      0,
      7,
      '',
      'x',
      {},
      [],
      [null],
      { integer: null },
      { ages: 1 },
      { urlTree: null },
    ]) {
      urlPartOf(name, value);
      chipsOf(name, value);
      definition.filterToValue?.(value, marketplace);
      definition.valueToFilter?.(value, marketplace);
    }
  },
);
