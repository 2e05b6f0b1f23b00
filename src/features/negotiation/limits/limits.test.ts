/*
 * Checks the deposit limits and the seller's form against the imported marketplace settings of
 * three sites, so a change to those settings can break the expectations. The first table covers
 * the limits for a single sale, the second the errors of the whole form. Each form row is reduced
 * to pairs of field path and message key, which are compared in order.
 */
import { marketplace as brindlewick } from '@/sites/brindlewick/marketplace';
import { marketplace as dravenmoor } from '@/sites/dravenmoor/marketplace';
import { marketplace as olvane } from '@/sites/olvane/marketplace';
import {
  getPetDepositValidationLimits,
  isDepositEnabledForSubcategory,
  type LimitsSite,
} from './calculateDepositLimits';
import { getNegotiationAcceptRequestValidationSchema } from './getNegotiationAcceptRequestValidationSchema';

const forSale = 'pets.listingType.forSale';

// A quarter of 1001 is 250.25 and rounds up to 251, while a quarter of 9000 is 2250 and is cut to
// 2000. Half of 1001 is 500.5, so 501. Null means that no limits apply, which is not the same as a
// minimum of 0.
test.each<[string, LimitsSite, string, string, number, object | null]>([
  ['a quarter', brindlewick, 'pets.dogs', forSale, 1000, { min: 0, max: 250 }],
  ['a quarter, rounded up', brindlewick, 'pets.dogs', forSale, 1001, { min: 0, max: 251 }],
  ['never more than the highest deposit', brindlewick, 'pets.dogs', forSale, 9000, { min: 0, max: 2000 }],
  ['half on another site', dravenmoor, 'pets.dogs', forSale, 1001, { min: 0, max: 501 }],
  ['none without a price', brindlewick, 'pets.dogs', forSale, 0, null],
  ['none for a rabbit', brindlewick, 'pets.rabbits', forSale, 1000, null],
  ['none for an adoption', brindlewick, 'pets.dogs', 'pets.listingType.adoption', 1000, null],
  ['none on a site without deposits', olvane, 'pets.horses', forSale, 1000, null],
])('the deposit of a sale: %s', (_name, marketplace, subcategory, listingType, petPrice, expected) => {
  expect(getPetDepositValidationLimits({ marketplace, subcategory, listingType, petPrice })).toEqual(
    expected,
  );
});

test('a site that names no subcategories offers no deposit', () => {
  expect([
    isDepositEnabledForSubcategory(brindlewick, 'pets.dogs'),
    isDepositEnabledForSubcategory(olvane, 'pets.horses'),
  ]).toEqual([true, false]);
});

/**
 * With abortEarly off, yup gathers all failures in inner instead of stopping at the first, so a
 * row can expect several. Valid values give an empty list. The count follows the row's pets, so an
 * empty array also covers the count of 0 that the schema raises to 1.
 */
const errorsOf = (
  marketplace: LimitsSite,
  category: string,
  values: { pets: object[]; amount: number; depositAmount: number | null },
) =>
  getNegotiationAcceptRequestValidationSchema({
    marketplace,
    category,
    listingType: forSale,
    petsCount: values.pets.length,
  })
    .validate(values, { abortEarly: false })
    .then(
      () => [],
      ({ inner }) =>
        inner.map(({ path, message }: { path: string; message: { key: string } }) => [path, message.key]),
    );

/**
 * On brindlewick this deposit is exactly at the cap, so each pet passes. Three of them still fail
 * on the total: a quarter of 30000 is 7500, but the cap stays 2000 however many pets there are,
 * and 6000 is above it.
 */
const pet = { price: 10_000, deposit: 2000 };
test.each<
  [string, LimitsSite, string, { pets: object[]; amount: number; depositAmount: number | null }, string[][]]
>([
  [
    'a price and its highest deposit',
    brindlewick,
    'pets.dogs',
    { amount: 1000, depositAmount: 250, pets: [] },
    [],
  ],
  [
    'a deposit above it',
    brindlewick,
    'pets.dogs',
    { amount: 1000, depositAmount: 251, pets: [] },
    [['depositAmount', 'field.maxValue']],
  ],
  [
    'a price below the least, and no deposit',
    brindlewick,
    'pets.dogs',
    { amount: 74, depositAmount: null, pets: [] },
    [
      ['amount', 'field.priceTooSmall'],
      ['depositAmount', 'field.required'],
    ],
  ],
  [
    'any price where there is no least one',
    olvane,
    'pets.horses',
    { amount: 0, depositAmount: 0, pets: [] },
    [],
  ],
  [
    'a price above the highest',
    olvane,
    'pets.horses',
    { amount: 20_001, depositAmount: 0, pets: [] },
    [['amount', 'field.maxValue']],
  ],
  [
    'three pets whose deposits add up to too much',
    brindlewick,
    'pets.dogs',
    { amount: 30_000, depositAmount: 6000, pets: [pet, pet, pet] },
    [['depositAmount', 'field.maxValue']],
  ],
  [
    'one of two pets without a price',
    brindlewick,
    'pets.dogs',
    { amount: 10_000, depositAmount: 0, pets: [pet, { price: 0, deposit: 0 }] },
    [['pets[1].price', 'field.priceTooSmall']],
  ],
])('the form of %s', async (_name, marketplace, category, values, expected) => {
  expect(await errorsOf(marketplace, category, values)).toEqual(expected);
});
