import type { ParentType } from '@/shared-common/schema.generated';
import type { OwnPetParentFragment } from './petParents.generated';

export type OwnPetParent = OwnPetParentFragment;

export type PetParentAddRouteParams = { parentType: ParentType; onSuccess: () => void };
export type PetParentEditRouteParams = { petParent: OwnPetParent; onSuccess: () => void };

export type ChosenBreed = { breedKey: string; breedLabel: string; categoryKey: string };
export type PetParentSelectBreedRouteParams = {
  categoryKey: string;
  /** The breed must stay within the category. */
  isCategoryLocked: boolean;
  onSelect: (breed: ChosenBreed) => void;
};
