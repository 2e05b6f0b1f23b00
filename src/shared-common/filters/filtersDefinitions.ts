import { dateOfBirth } from '@/shared-common/filters/ageFilter';
import { attributeFilters } from '@/shared-common/filters/attributeFilters';
import { birthYear } from '@/shared-common/filters/birthYearFilter';
import { excludePureBredParents, includeMixWithPureParent } from '@/shared-common/filters/breedSwitches';
import { category } from '@/shared-common/filters/categoryFilter';
import type { FilterDefinition } from '@/shared-common/filters/FilterDefinition';
import { height } from '@/shared-common/filters/heightFilter';
import { keyword } from '@/shared-common/filters/keywordFilter';
import { listingType } from '@/shared-common/filters/listingTypeFilter';
import { location } from '@/shared-common/filters/locationFilter';
import { petStatus } from '@/shared-common/filters/petStatusFilter';
import { price } from '@/shared-common/filters/priceFilter';
import { livingArea, rooms } from '@/shared-common/filters/propertyFilters';
import { sellerRating } from '@/shared-common/filters/sellerRatingFilter';
import { support } from '@/shared-common/filters/supportFilter';
import { transportation } from '@/shared-common/filters/transportationFilter';

/** Every filter of the search, by the name under which the criteria hold its value. */
export const filtersDefinitions: Readonly<Record<string, FilterDefinition>> = {
  category,
  location,
  keyword,
  support,
  listingType,
  ...attributeFilters,
  includeMixWithPureParent,
  excludePureBredParents,
  dateOfBirth,
  birthYear,
  height,
  price,
  rooms,
  livingArea,
  petStatus,
  sellerRating,
  transportation,
};
