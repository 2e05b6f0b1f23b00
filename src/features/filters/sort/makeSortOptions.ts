/*
 * Builds the list of sort options from the shared ones, adding distance and relevance where they
 * apply. Distance depends on the location, relevance on the flag and the site. The shared list is
 * spread into a new array, so it stays unchanged.
 */
import { ListingsSort } from '@/shared-common/enums/ListingsSort';
import { isLocationCatalogueSearch } from '@/shared-common/filters/locationFilter';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { listingsSortOptions } from '@/shared-frontend/search/listingsSort';

export type SortSettings = {
  isRelevanceSortingEnabled: boolean;
  /**
   * Moves relevance from last to first, but does not switch it on.
   */
  isRelevanceSortingDefault?: boolean;
  marketplace: Pick<MarketplaceConfig, 'defaultListingsSort'>;
};

const distance = { key: 'listings:distance', value: ListingsSort.distance };
const relevance = { key: 'listings:relevance', value: ListingsSort.relevance };

/** Only a search around a town has distances. */
export const makeSortOptions = (
  location: unknown,
  { isRelevanceSortingEnabled, isRelevanceSortingDefault, marketplace }: SortSettings,
) => {
  // A site that sorts by relevance by default offers it first even when the flag is off.
  const isSiteDefault = marketplace.defaultListingsSort === ListingsSort.relevance;
  const options = [
    ...listingsSortOptions,
    ...(location && !isLocationCatalogueSearch(location) ? [distance] : []),
  ];
  if (!isRelevanceSortingEnabled && !isSiteDefault) return options;
  return isRelevanceSortingDefault || isSiteDefault ? [relevance, ...options] : [...options, relevance];
};
