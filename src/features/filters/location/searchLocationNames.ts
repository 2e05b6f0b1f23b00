import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { type SearchLocationV3, SearchLocationV3Type } from '@/shared-common/schema.generated';

/** The most specific name of a place. */
export const getSearchLocationToDisplay = ({ postalTown, adminRegion2, adminRegion1 }: SearchLocationV3) =>
  postalTown || adminRegion2 || adminRegion1 || '';

/** The name of what a place lies in. */
export const getParentSearchLocationToDisplay = (
  { type, country, adminRegion1, adminRegion2 }: SearchLocationV3,
  { listing }: Pick<MarketplaceConfig, 'listing'>,
) => {
  if (type === SearchLocationV3Type.AdminRegion1) return country || '';
  const isNamedByRegion1 =
    type === SearchLocationV3Type.AdminRegion2 || listing.locationFormatV3.includes('adminRegion1');
  return (isNamedByRegion1 ? adminRegion1 : adminRegion2) || '';
};

const plain = (name: string) => name.trim().toLowerCase();

/** The place whose name somebody has typed in full. */
export const findTypedPlace = (
  places: SearchLocationV3[],
  typed: string,
  marketplace: Pick<MarketplaceConfig, 'listing'>,
) => places.find((place) => plain(describeSuggestion(place, marketplace).name) === plain(typed));

/** Both lines of a suggestion. */
export const describeSuggestion = (
  place: SearchLocationV3,
  marketplace: Pick<MarketplaceConfig, 'listing'>,
) =>
  place.postalTown
    ? { name: place.postalTown, parent: place.adminRegion2 || '' }
    : {
        name: getSearchLocationToDisplay(place) || place.country || '',
        parent: getParentSearchLocationToDisplay(place, marketplace),
      };
