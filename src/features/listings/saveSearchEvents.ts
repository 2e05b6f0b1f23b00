import { amplitude } from '@/services/analytics/amplitude';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { mapSearchLocationV3ToText } from '@/shared-frontend/listings/locationText';

type Search = { filters: ListingsFilters };

const describeSearch = ({ filters: { location, listingType, category } }: Search) => ({
  'Ad Location': location && mapSearchLocationV3ToText(location),
  'Ad Type': listingType,
  'Ad Category': category,
});

/** A press on any control that saves a search, whether it leads to one or not. */
export const sendSaveSearchCtaClickedAmplitudeEvent = (search: Search) =>
  amplitude.saveSearchCtaClicked(describeSearch(search));

export const sendSavedSearchActivatedAmplitudeEvent = (search: Search) =>
  amplitude.savedSearchActivated(describeSearch(search));
