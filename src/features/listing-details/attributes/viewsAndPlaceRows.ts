import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { mapSearchLocationV3ToText } from '@/shared-frontend/listings/locationText';
import type { Translate } from '@/translations/i18n';
import type { ListingRecord } from '../ListingRecord';
import type { FormattedAttribute } from './formatListingAttributes';

export const makeCounterRows = (
  { viewsCount, favoritesCount }: Pick<ListingRecord, 'viewsCount' | 'favoritesCount'>,
  t: Translate,
): FormattedAttribute[] => [
  { key: 'viewsCount', label: t('listingDetails:viewsCount'), value: String(viewsCount) },
  { key: 'favoritesCount', label: t('listingDetails:favoritesCount'), value: String(favoritesCount) },
];

export const makeLocationRows = (
  { locationV3 }: Pick<ListingRecord, 'locationV3'>,
  t: Translate,
  marketplace: MarketplaceConfig,
): FormattedAttribute[] => {
  if (!locationV3) return [];
  const { country, adminRegion1, adminRegion2, postalTown } = locationV3;
  const value = mapSearchLocationV3ToText(
    { type: 'PostalTown', country, adminRegion1, adminRegion2, postalTown },
    marketplace.listing.locationFormatV3,
  );
  return [{ key: 'location', label: t('listingDetails:city'), value: value ?? '' }];
};
