import type { ParentType } from '@/shared-common/schema.generated';
import type { GetMyPetParentsQuery } from './petParents.generated';

export type OwnPetParent = NonNullable<GetMyPetParentsQuery['getMyPetParents']>[number];

export type PetParentAddRouteParams = { parentType: ParentType; onSuccess: () => void };
export type PetParentEditRouteParams = { petParent: OwnPetParent; onSuccess: () => void };

export type ChosenBreed = { breedKey: string; breedLabel: string; categoryKey: string };
export type PetParentSelectBreedRouteParams = {
  categoryKey: string;
  /** The breed must stay within the category. */
  isCategoryLocked: boolean;
  onSelect: (breed: ChosenBreed) => void;
};
