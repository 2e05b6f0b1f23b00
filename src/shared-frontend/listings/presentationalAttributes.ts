import { Attribute } from '@/shared-common/catalogue/Attribute';
import type { Translate } from '@/shared-common/Translate';

/** Attributes that no listing holds: they are made of several that it does. */
export const PresentationalAttribute = {
  NumberOfPets: 'numberOfPets',
  BreedLineage: 'breedLineage',
} as const;
export type PresentationalAttribute = (typeof PresentationalAttribute)[keyof typeof PresentationalAttribute];

/** `value` is the text to show, `original` what the listing stores. */
export type AttributeData = { key: string; original?: string | null; value?: string };
export type GenderCount = { icon: 'Male' | 'Female'; value: string };

const mixedBreed = 'pets.dogs.breed.mixedBreed';

const find = (data: readonly AttributeData[], key: string) => data.find((entry) => entry.key === key);

const sexes = [
  { icon: 'Male', key: Attribute.numberOfMales },
  { icon: 'Female', key: Attribute.numberOfFemales },
] as const;

/** Males and females apart: as symbols with their numbers, or as one text. */
function createNumberOfPets(
  data: readonly AttributeData[],
  translate: Translate,
  asIcons: true,
): GenderCount[];
function createNumberOfPets(data: readonly AttributeData[], translate: Translate, asIcons?: false): string;
function createNumberOfPets(data: readonly AttributeData[], _translate: Translate, asIcons = false) {
  const counts = sexes.flatMap(({ icon, key }) => {
    const { original, value } = find(data, key) ?? {};
    return original && value ? [{ icon, original, value }] : [];
  });
  return asIcons
    ? counts.map(({ icon, original }): GenderCount => ({ icon, value: original }))
    : counts.map(({ value }) => value).join(' / ');
}

/** The breed; for a cross of known breeds, those of its parents. */
const createBreedLineage = (data: readonly AttributeData[], translate: Translate) => {
  const breed = find(data, Attribute.breed);
  const mother = find(data, Attribute.motherBreed);
  const father = find(data, Attribute.fatherBreed);
  const isKnownCross =
    breed?.original === mixedBreed &&
    mother?.original &&
    father?.original &&
    !(mother.original === mixedBreed && father.original === mixedBreed);
  return isKnownCross ? `${mother.value} & ${father.value} ${translate('common:hybrid')}` : breed?.value;
};

export const presentationalAttributes = {
  [PresentationalAttribute.NumberOfPets]: {
    key: PresentationalAttribute.NumberOfPets,
    dependencies: sexes.map(({ key }) => key as string),
    createValue: createNumberOfPets,
  },
  [PresentationalAttribute.BreedLineage]: {
    key: PresentationalAttribute.BreedLineage,
    dependencies: [Attribute.breed, Attribute.fatherBreed, Attribute.motherBreed] as string[],
    createValue: createBreedLineage,
  },
};

export const presentationalAttributesDependencies = Object.values(presentationalAttributes).flatMap(
  ({ dependencies }) => dependencies,
);
