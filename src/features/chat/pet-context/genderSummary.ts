import { makeAttributeOptionKey } from '@/shared-common/keys/makeAttributeKey';
import { getGenderIconName } from '@/shared-frontend/listings/getGenderIconName';

/** How many of each sex. Worth a line only for several pets. */
export const getGenderSummary = (pets: readonly { gender?: string }[]) => {
  const count = (icon: string) => pets.filter(({ gender }) => getGenderIconName(gender) === icon).length;
  const numberOfMales = count('Male');
  const numberOfFemales = count('Female');
  return {
    numberOfMales,
    numberOfFemales,
    showGenderSummary: pets.length > 1 && numberOfMales + numberOfFemales > 0,
  };
};

/** Keys of the string table. */
export const getFormattedGenderLabels = (category?: string) => ({
  formattedMaleGender: makeAttributeOptionKey(category && `${category}.sex.male`),
  formattedFemaleGender: makeAttributeOptionKey(category && `${category}.sex.female`),
});
