import type { AttributeRow } from '@/shared-common/catalogue/makeCategoriesInfo';

/** What the sites' catalogues have in common; options are slugs between blanks. */

export const petListingTypes: AttributeRow = {
  name: 'listingType',
  options: 'forSale forAdoption forStud wanted',
};

export const dogBasics = (breeds: string): AttributeRow[] => [
  { name: 'breed', options: breeds, isMainAttribute: true },
  'numberOfMales',
  'numberOfFemales',
  { name: 'sex', options: 'female male' },
  { name: 'dateOfBirth' },
  'readyToLeave',
  'viewedWith',
  'microchipped',
  'isBreeder',
  'neutered',
  'vaccinations',
  'treatedForWorms',
  'healthChecked',
];

export const dogParentage: AttributeRow[] = [
  'microchipID',
  'motherPicture',
  { name: 'motherBreed' },
  { name: 'fatherBreed' },
  { name: 'generation', options: 'p f1 f2 f3 f4 f1B f1BB f2B multigen' },
];

export const catAttributes = (breeds: string, registries: string): AttributeRow[] => [
  { name: 'breed', options: breeds, isMainAttribute: true },
  'numberOfMales',
  'numberOfFemales',
  { name: 'sex', options: 'female male' },
  { name: 'dateOfBirth' },
  'readyToLeave',
  'microchipped',
  'neutered',
  'vaccinations',
  'treatedForWorms',
  'healthChecked',
  { name: 'registered', options: registries },
  'microchipID',
];

export const horsePedigree: AttributeRow[] = ['sire', 'dam', 's-s', 's-d', 'd-s', 'd-d'];

export const levelDressage: AttributeRow = {
  name: 'levelDressage',
  options:
    'introductoryLevel trainingLevel firstLevel secondLevel thirdLevel fourtLevel prixS_tGeorges intermediaireI intermediaireII grandPrix',
};

export const levelJumping: AttributeRow = {
  name: 'levelJumping',
  options: '50Cm 60Cm 70Cm 80Cm 90Cm 100Cm 110Cm 120Cm 130Cm 140Cm 150Cm 160Cm',
};
