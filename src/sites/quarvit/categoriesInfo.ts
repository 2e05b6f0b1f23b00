import { makeCategoriesInfo } from '@/shared-common/catalogue/makeCategoriesInfo';
import { catAttributes, dogBasics, dogParentage, petListingTypes } from '@/sites/petAttributes';
import { catBreeds, dogBreeds } from '@/sites/quarvit/breeds';

export const categoriesInfo = makeCategoriesInfo({
  'pets.dogs': [...dogBasics(dogBreeds), { name: 'kennelRegistered' }, ...dogParentage],
  'pets.cats': catAttributes(catBreeds, 'aSFE cFA tICA wFC'),
  pets: [petListingTypes],
});
