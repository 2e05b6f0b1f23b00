import { type SearchLocationV3, SearchLocationV3Type } from '@/shared-common/schema.generated';

const SHORTEST_QUERY = 2;

export const isStringShorterThanThreshold = (text = '') => text.length < SHORTEST_QUERY;

/** The answer to an earlier text still fits while only letters were added. */
export const shouldRenderAutocompleteResults = (latestText?: string, queriedText?: string) =>
  Boolean(latestText && queriedText && latestText.includes(queriedText));

/** Larger places first; countries are in none of these places, so before all. */
const order: (SearchLocationV3Type | null | undefined)[] = [
  SearchLocationV3Type.AdminRegion1,
  SearchLocationV3Type.AdminRegion2,
  SearchLocationV3Type.PostalTown,
];

export const sortSuggestions = (places: SearchLocationV3[]) =>
  [...places].sort((a, b) => order.indexOf(a.type) - order.indexOf(b.type));
