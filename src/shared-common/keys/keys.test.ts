import { makeAccountTypeKey } from '@/shared-common/keys/makeAccountTypeKey';
import { makeSeoCategoryKey, makeSeoMainAttributeKey } from '@/shared-common/keys/makeSeoKey';
import { UserTypeEnum } from '@/shared-common/schema.generated';

const cats = 'pets.cats';
const forSale = 'pets.listingType.forSale';

test.each<[string, string | string[], string]>([
  ['words for the category and its listing type', forSale, 'categoriesSeo:pets.cats.forSale'],
  ['the first of several listing types', [forSale, 'x.y.z'], 'categoriesSeo:pets.cats.forSale'],
  ['words for the category', forSale, 'categoriesSeo:pets.cats.name'],
  ['the plain name', [], 'categories:pets.cats'],
])('a search title takes %s', (_case, listingType, expected) => {
  expect(makeSeoCategoryKey({ category: cats, listingType }, (key) => key === expected)).toBe(expected);
});

test('a main attribute without words of its own keeps its name, and none stays none', () => {
  expect(makeSeoMainAttributeKey(() => false, 'pets.cats.breed.thai')).toBe(
    'categoriesInfo:categoryAttributeOptions.pets.cats.breed.thai',
  );
  expect(makeSeoMainAttributeKey(() => true, undefined)).toBeUndefined();
});

test.each([
  [UserTypeEnum.Breeder, true, true, 'LicensedBreeder'],
  [UserTypeEnum.Breeder, false, true, 'KcLicensedBreeder'],
  [UserTypeEnum.Breeder, false, false, 'Breeder'],
  [UserTypeEnum.FeaturedBreeder, true, true, 'FeaturedBreeder'],
])('%s, licensed %s, by the kennel club %s: %s', (type, isLicenseApproved, isKcLicenseApproved, expected) => {
  expect(makeAccountTypeKey(type, { isLicenseApproved, isKcLicenseApproved })).toBe(
    `accountTypes:${expected}.title`,
  );
});
