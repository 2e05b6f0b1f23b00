import type { PetStatus, SearchLocationV3 } from '@/shared-common/schema.generated';

export type NumberRange = { gt?: number; gte?: number; lt?: number; lte?: number };
export type IntegerFilterValue = { integer: NumberRange };

/** A first-level region and those of its second-level regions that are left out. */
export type ExcludedRegion = { adminRegion1: string; adminRegion2?: string[] };

export type LocationFilterValue = SearchLocationV3 & {
  /** Kilometres. */
  radius?: number;
  exclude?: ExcludedRegion[];
};

/** The filters of a search by name. Attributes of the catalogue hold what their definition makes. */
export type ListingsFilters = {
  category?: string;
  listingType?: string;
  keyword?: string;
  location?: LocationFilterValue;
  price?: NumberRange;
  support?: string[];
  sellerRating?: IntegerFilterValue;
  includeMixWithPureParent?: boolean;
  excludePureBredParents?: boolean;
  transportation?: string[];
  petStatus?: PetStatus[];
  [name: string]: unknown;
};
