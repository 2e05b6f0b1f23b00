import { makeCategoriesInfo } from '@/shared-common/catalogue/makeCategoriesInfo';
import { dogBreeds } from '@/sites/kestova/breeds';
import { dogBasics, dogParentage, petListingTypes } from '@/sites/petAttributes';

export const categoriesInfo = makeCategoriesInfo({
  'pets.dogs': [...dogBasics(dogBreeds), { name: 'kennelRegistered' }, ...dogParentage],
  pets: [petListingTypes],
});
