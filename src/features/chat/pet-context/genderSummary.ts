import { makeAttributeOptionKey } from '@/shared-common/keys/makeAttributeKey';

/** How many of each sex. Worth a line only for several pets. */
export const getGenderSummary = (pets: readonly { gender?: string }[]) => {
  const count = (ending: string) => pets.filter(({ gender }) => gender?.endsWith(ending)).length;
  const numberOfMales = count('.male');
  const numberOfFemales = count('.female');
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
