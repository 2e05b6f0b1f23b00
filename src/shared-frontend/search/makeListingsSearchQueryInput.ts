/*
 * Builds the input of the listings query from the criteria, the site's config and its categories.
 * Filters with a member of their own are mapped here, and the attributes are left to
 * `makeAttributeConstraints`. Members that were not chosen are undefined, so they vanish when the
 * input is sent as JSON. The site supplies the default radius, the page size and the sort to fall
 * back on.
 */
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import { ListingsFilterSupport } from '@/shared-common/enums/ListingsFilterSupport';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { isSearchLocation } from '@/shared-common/filters/locationFilter';
import { integerOf } from '@/shared-common/filters/ranges';
import { isTransportIncluded } from '@/shared-common/filters/transportationFilter';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { type GetListingsForSearchInput, ListingStatus } from '@/shared-common/schema.generated';
import type { ListingsSearchCriteria } from '@/shared-frontend/search/ListingsSearchCriteria';
import { listingsSortMap } from '@/shared-frontend/search/listingsSort';
import { makeAttributeConstraints } from '@/shared-frontend/search/makeAttributeConstraints';
import {
  boostedListingsPageSize,
  regularListingsPageSize,
  regularListingsPageSizeWithAds,
} from '@/shared-frontend/search/resultsPerPage';

/**
 * A radius of 0 counts as none and takes the site's default. A location that cannot be searched
 * gives undefined, so the search is not narrowed by place.
 */
const makeLocation = (location: unknown, { filters }: MarketplaceConfig) =>
  isSearchLocation(location)
    ? {
        radius: location.radius || filters.distance.defaultRadius,
        urlTree: location.urlTree,
        exclude: location.exclude,
      }
    : undefined;

/** What sellers are: each flag stands among the filters only when it was chosen. */
const makeSupportFlags = ({ support, category }: ListingsFilters) => {
  // The final `|| undefined` turns false into an absent flag, as false would ask for sellers
  // without the quality. Without a category no flag is set.
  const isChosen = (flag: string) => (category && support?.includes(flag)) || undefined;
  return {
    isLicensedBreeder: isChosen(ListingsFilterSupport.LicensedBreeder),
    isKcLicensedBreeder: isChosen(ListingsFilterSupport.KcLicensedBreeder),
    hasIdentityVerified: isChosen(ListingsFilterSupport.IdentityVerified),
  };
};

/**
 * The server takes a lowest rating that is included, so `gt` 4 is sent as `gte` 4. When both
 * bounds are present, a `gt` other than 0 wins.
 */
const makeSellerRating = ({ sellerRating }: ListingsFilters) => {
  const { gt, gte } = integerOf(sellerRating) ?? {};
  // With `||`, a `gt` of 0 gives way to `gte`; a `gte` of 0 still counts as a bound, because the
  // check below is for undefined.
  const lowest = gt || gte;
  return lowest === undefined ? undefined : { gte: lowest };
};

/** The search as the server takes it. Pet search finds single pets, the classic one litters. */
export const makeListingsSearchQueryInput = ({
  criteria: { filters, page, sort },
  marketplace,
  categoriesInfo,
  isPetListingSearchEnabled,
}: {
  /**
   * A sort that the map does not know falls back to the site's own, so a stale saved search still
   * gets an order.
   */
  criteria: ListingsSearchCriteria;
  marketplace: MarketplaceConfig;
  /**
   * Needed to expand registrations chosen under `support` into their options.
   */
  categoriesInfo: CategoriesInfo;
  /**
   * Decides two things together: whether the sex of dogs and cats stays an attribute, and whether
   * `petFilters` is added at all.
   */
  isPetListingSearchEnabled: boolean;
}): GetListingsForSearchInput => ({
  filters: {
    category: filters.category,
    freeText: filters.keyword && String(filters.keyword),
    price_value: filters.price,
    status: [ListingStatus.Active],
    searchLocationV3: makeLocation(filters.location, marketplace),
    ...makeSupportFlags(filters),
    sellerReviewsAverageRating: makeSellerRating(filters),
    includeMixWithPureParent: filters.includeMixWithPureParent,
    excludePureBredParents: filters.excludePureBredParents,
    isTransportAllowed: isTransportIncluded(filters.transportation) || undefined,
    attributes: makeAttributeConstraints({ filters, categoriesInfo, isPetListingSearchEnabled }),
    numberOfBoostedListings: boostedListingsPageSize,
  },
  pagination: {
    page,
    size: marketplace.ads.isEnabled ? regularListingsPageSizeWithAds : regularListingsPageSize,
  },
  sorting: listingsSortMap[sort] ?? listingsSortMap[marketplace.defaultListingsSort],
  ...(isPetListingSearchEnabled && { petFilters: { petStatus: filters.petStatus } }),
});
