import { makeCategoriesInfo } from '@/shared-common/catalogue/makeCategoriesInfo';
import { dogBasics, dogParentage, petListingTypes } from '@/sites/petAttributes';
import { catBreeds, dogBreeds } from '@/sites/zelmora/breeds';

export const categoriesInfo = makeCategoriesInfo({
  'pets.cats': [
    { name: 'breed', options: catBreeds, isMainAttribute: true },
    'numberOfMales',
    { name: 'sex', options: 'female male' },
    'numberOfFemales',
    { name: 'dateOfBirth' },
    'microchipped',
    'neutered',
    'vaccinations',
    'treatedForWorms',
    'healthChecked',
    { name: 'registered', options: 'aFEF aGI aNFI fIAF fIFe' },
    'microchipID',
  ],
  pets: [petListingTypes],
  'pets.dogs': [...dogBasics(dogBreeds), { name: 'kennelRegistered' }, ...dogParentage],
});
