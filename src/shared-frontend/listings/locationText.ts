import type { LocationPart } from '@/shared-common/ListingRules';
import { type SearchLocationV3, SearchLocationV3Type } from '@/shared-common/schema.generated';
import { getStateAbbreviationFromName } from '@/shared-frontend/listings/usStates';

type Place = Partial<Record<LocationPart, string | null>>;

/** The parts of a place that the site shows, in its order, without those that the place lacks. */
export const getLocationV3ArrayFromFormatKeys = ({
  location,
  formatKeys = [],
  shouldAbbreviateLocationV3AdminRegion = false,
}: {
  location?: Place | null;
  formatKeys?: readonly LocationPart[];
  shouldAbbreviateLocationV3AdminRegion?: boolean;
}) =>
  formatKeys.flatMap((part) => {
    const name = location?.[part];
    if (!name) return [];
    const isAbbreviated = part === 'adminRegion1' && shouldAbbreviateLocationV3AdminRegion;
    return (isAbbreviated && getStateAbbreviationFromName(name)) || name;
  });

/** A country or region by its name, a town as the site writes places. */
export const mapSearchLocationV3ToText = (
  location: SearchLocationV3,
  formatKeys?: readonly LocationPart[],
  shouldAbbreviateLocationV3AdminRegion = false,
): string | undefined => {
  switch (location.type) {
    case SearchLocationV3Type.Country:
      return location.country ?? undefined;
    case SearchLocationV3Type.AdminRegion1:
      return location.adminRegion1 ?? undefined;
    case SearchLocationV3Type.AdminRegion2:
      return location.adminRegion2 ?? undefined;
    case SearchLocationV3Type.PostalTown:
      if (formatKeys)
        return getLocationV3ArrayFromFormatKeys({
          location,
          formatKeys,
          shouldAbbreviateLocationV3AdminRegion,
        }).join(', ');
  }
  return location.postalTown ?? undefined;
};
