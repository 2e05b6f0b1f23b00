import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import type { OwnPetParent } from '../petParentParams';

const FIRST_LIST_COUNT = 5;

const kinds = [
  {
    testID: 'pet-parents-dogs-section',
    title: 'myAccount:profile.tabs.parents.dogsSectionTitle',
    categoryKey: PetsSubcategory.Dogs,
  },
  {
    testID: 'pet-parents-cats-section',
    title: 'myAccount:profile.tabs.parents.catsSectionTitle',
    categoryKey: PetsSubcategory.Cats,
  },
] as const;

export const makeSections = (petParents: OwnPetParent[]) =>
  kinds
    .map(({ categoryKey, ...kind }) => ({
      ...kind,
      data: petParents.filter((petParent) => petParent.categoryKey === categoryKey),
    }))
    .filter(({ data }) => data.length > 0);

export type PetParentsViewType = 'empty' | 'tile' | 'list' | 'listSectioned';

/** A few animals of one kind are shown large. */
export const getViewType = (petParents: OwnPetParent[]): PetParentsViewType => {
  if (!petParents.length) return 'empty';
  if (makeSections(petParents).length > 1) return 'listSectioned';
  return petParents.length < FIRST_LIST_COUNT ? 'tile' : 'list';
};
