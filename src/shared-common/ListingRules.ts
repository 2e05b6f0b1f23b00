import type { ByCategory } from '@/shared-common/ByCategory';

export type LocationPart = 'postalTown' | 'adminRegion2' | 'adminRegion1';

/** What one site asks of a listing and how it shows one. */
export type ListingRules = {
  /** Holds where a seller accepts or proposes a price. */
  newMinPrice: ByCategory<number>;

  /** Age in weeks at which a pet may leave its mother. */
  readyToLeave: ByCategory<number>;

  /** The parts of a place that are written, in this order. */
  locationFormatV3: readonly LocationPart[];
  shouldAbbreviateLocationV3AdminRegion: boolean;
  locationInputType: 'postcode_only' | 'address_and_postcode';

  shouldUseCategoryNameInSeoTitle: boolean;
};
