import { type AttributeRow, makeCategoriesInfo } from '@/shared-common/catalogue/makeCategoriesInfo';
import {
  birdBreeds,
  catBreeds,
  dogBreeds,
  fishBreeds,
  horseBreeds,
  horseCountries,
  invertebrateBreeds,
  livestockBreeds,
  poultryBreeds,
  rabbitBreeds,
  reptileBreeds,
  rodentBreeds,
} from '@/sites/brindlewick/breeds';
import {
  catAttributes,
  dogBasics,
  dogParentage,
  horsePedigree,
  levelDressage,
  levelJumping,
  petListingTypes,
} from '@/sites/petAttributes';

const breed = (options: string): AttributeRow => ({ name: 'breed', options, isMainAttribute: true });

const sex: AttributeRow = { name: 'sex', options: 'female male mixed' };

const horseUses = `
  allrounder broodmare stallion endurance dressage academic baroque eventing gallop showJumping ridingSchool
  driving family icelandic companion exRace trotting show voulting western workingEquitation polo other
`;

export const categoriesInfo = makeCategoriesInfo({
  'pets.birds': [breed(birdBreeds), sex, 'dateOfBirth', 'endangeredSpecies', 'certificateNumber'],
  pets: [petListingTypes],
  'pets.cats': catAttributes(catBreeds, 'gCCF tICA fIFe'),
  'pets.dogs': [
    ...dogBasics(dogBreeds),
    { name: 'kennelRegistered' },
    ...dogParentage,
    'petVideoLinks',
    'parentsHealthTested',
  ],
  'pets.fish': [breed(fishBreeds), 'dateOfBirth'],
  'pets.horses': [
    breed(horseBreeds),
    { name: 'mainCategory', options: horseUses },
    { name: 'additionalCategory', options: horseUses },
    { name: 'height' },
    { name: 'gender', options: 'mare gelding stallion' },
    { name: 'birthYear' },
    { name: 'countryOfOrigin', options: horseCountries },
    levelDressage,
    levelJumping,
    'iDNumber',
    'name',
    ...horsePedigree,
  ],
  'pets.livestock': [breed(livestockBreeds), 'dateOfBirth', sex],
  'pets.invertebrates': [
    breed(invertebrateBreeds),
    { name: 'sex', options: 'male female mixed' },
    'dateOfBirth',
  ],
  'pets.rodents': [breed(rodentBreeds), 'dateOfBirth', sex],
  'pets.poultry': [breed(poultryBreeds), 'dateOfBirth', sex],
  'pets.reptiles': [breed(reptileBreeds), 'dateOfBirth', sex, 'endangeredSpecies', 'certificateNumber'],
  'pets.rabbits': [
    breed(rabbitBreeds),
    { name: 'sex', options: 'male female mixed' },
    'dateOfBirth',
    'microchipped',
    'neutered',
    'vaccinations',
    'treatedForWorms',
    'microchipID',
    'name',
  ],
});
