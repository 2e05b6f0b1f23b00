import type { PetsListingType } from '@/shared-common/enums/PetsListingType';
import type { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { offerPetsOnly } from './offerPetsOnly';
import { segmentListingTypes } from './segmentListingTypes';

/** What follows for the web site from offering nothing but pets. */
export const carryPetsOnly = (kinds: PetsSubcategory[], listingTypes: PetsListingType[]) => ({
  listingTypeSegmentationConfig: segmentListingTypes(offerPetsOnly(kinds, listingTypes)),
  petParentSubcategories: kinds,
  sitemap: { addedPetCategories: kinds },
});
