import { getLocationV3ArrayFromFormatKeys } from '@/shared-frontend/listings/locationText';
import { marketplace } from '@/sites';
import type { ListingCard } from './ListingCard';

/** Where a listing is, as the site writes places. */
export const placeOf = ({ locationV3 }: Pick<ListingCard, 'locationV3'>) =>
  getLocationV3ArrayFromFormatKeys({
    location: locationV3,
    formatKeys: marketplace.listing.locationFormatV3,
    shouldAbbreviateLocationV3AdminRegion: marketplace.listing.shouldAbbreviateLocationV3AdminRegion,
  }).join(', ');
