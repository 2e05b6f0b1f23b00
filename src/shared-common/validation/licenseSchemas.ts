import type { Message } from 'yup';
import { Attribute } from '@/shared-common/catalogue/Attribute';
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import { findCategoryAttributes } from '@/shared-common/catalogue/findCategoryAttributes';
import { optionalRecord } from './fieldRules';
import { schemaBuilder } from './schemaBuilder';

const { array, boolean, date, string } = schemaBuilder;

type BreederSettings = {
  breederDirectory: { categories: readonly string[]; maxNumberOfBreeds: number };
  breedersLicense: {
    hasIssuingAuthority: boolean;
    issuingAuthorityRequired: boolean;
    hasExpiryDate: boolean;
    hasDocument: boolean;
  };
};
type KennelClubSettings = { kcLicense: { hasIssuingAuthority: boolean; hasExpiryDate: boolean } };

const number = string().min(3).required().label('License number');
const authorityName = string().label('Local authority name');
const requiredAuthorityName = authorityName.min(3).required();
const licensePhoto = string().isUuid().label('Photo of license');

export const dateLaterThan =
  (bound: Date): Message =>
  ({ label }) => ({ key: 'field.dateLaterThan', values: { label, date: bound.toLocaleDateString() } });

/**
 * Later than the day on which the form opens. Days are held as midnight UTC: the device's noon lies between today's
 * and tomorrow's, while an American evening is past tomorrow's.
 */
const makeExpiryDate = () => {
  const today = new Date();
  today.setHours(12, 0, 0, 0);
  return date().min(today, dateLaterThan(today)).required().label('License expiry date');
};

const findBreeds = (categories: readonly string[], categoriesInfo: CategoriesInfo) =>
  categories.flatMap(
    (category) =>
      findCategoryAttributes(categoriesInfo, category).find(({ name }) => name === Attribute.breed)
        ?.options ?? [],
  );

export const getLicenseInputSchema = (
  { breederDirectory, breedersLicense }: BreederSettings,
  categoriesInfo: CategoriesInfo,
) =>
  optionalRecord({
    number,
    isValid: boolean().required(),
    breeds: array(string().oneOf(findBreeds(breederDirectory.categories, categoriesInfo)))
      .min(1)
      .max(breederDirectory.maxNumberOfBreeds)
      .notRequired(),
    ...(breedersLicense.hasIssuingAuthority && {
      authorityName: breedersLicense.issuingAuthorityRequired
        ? requiredAuthorityName
        : authorityName.notRequired(),
    }),
    ...(breedersLicense.hasExpiryDate && { expiryDate: makeExpiryDate() }),
    ...(breedersLicense.hasDocument && { licensePhoto: licensePhoto.required() }),
  });

export const getKcLicenseInputSchema = ({ kcLicense }: KennelClubSettings) =>
  optionalRecord({
    number,
    licensePhoto: licensePhoto.notRequired(),
    ...(kcLicense.hasIssuingAuthority && { authorityName: requiredAuthorityName }),
    ...(kcLicense.hasExpiryDate && { expiryDate: makeExpiryDate() }),
  }).exact();
