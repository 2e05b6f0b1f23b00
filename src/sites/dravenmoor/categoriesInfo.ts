/*
 * Builds the site's catalogue: listing types for pets, and for dogs the shared attributes plus
 * registration, video and health ones.
 */
import { makeCategoriesInfo } from '@/shared-common/catalogue/makeCategoriesInfo';
import { dogBreeds } from '@/sites/dravenmoor/breeds';
import { dogBasics, dogParentage, petListingTypes } from '@/sites/petAttributes';

/**
 * Nine codes in one string, parted by spaces; the dog and both parents share them.
 */
const registries = 'akc aca ckc ica iccf apri asdr ukc other';

export const categoriesInfo = makeCategoriesInfo({
  pets: [petListingTypes],
  'pets.dogs': [
    ...dogBasics(dogBreeds),
    ...dogParentage,
    { name: 'registered', options: registries },
    { name: 'fatherRegistered', options: registries },
    { name: 'motherRegistered', options: registries },
    'petVideoLinks',
    'parentsHealthTested',
  ],
});
