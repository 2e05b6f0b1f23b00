import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';

/** What a search of the category means while it names no listing type. */
export const getDefaultListingType = (
  { listingTypesByCategory }: Pick<MarketplaceConfig, 'listingTypesByCategory'>,
  category = '',
) => listingTypesByCategory[category]?.[0];
