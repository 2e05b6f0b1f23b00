import { Category } from '@/shared-common/enums/Category';
import type { PetsListingType } from '@/shared-common/enums/PetsListingType';
import type { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';

/** For a site with nothing but pets, each kind of which can be offered in the same ways. */
export const offerPetsOnly = (kinds: PetsSubcategory[], listingTypes: PetsListingType[]) => ({
  categories: [Category.Pets],
  subcategories: { [Category.Pets]: kinds },
  listingTypesByCategory: Object.fromEntries([Category.Pets, ...kinds].map((key) => [key, listingTypes])),
});
