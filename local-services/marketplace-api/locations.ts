/*
 * Answers the location questions of the API: which regions hold the adverts or pets that a search
 * finds, and which known place fits a url, a point or some typed text. The two option queries run
 * the listing search first and then tally its results by region and district. The other three look
 * among the places of the world and return places, not counts.
 */
import {
  type GetListingsForSearchInput,
  type QueryFindNearestSearchLocationV3Args,
  type QueryFindSearchLocationV3Args,
  type QueryGetListingLocationOptionsArgs,
  type QueryGetPetListingLocationOptionsArgs,
  type QueryGetSearchLocationV3AutocompleteArgs,
  type SearchLocationOption,
  SearchLocationV3Type,
} from '@/shared-common/schema.generated';
import { slugify } from '@/shared-common/urls/slugify';
import type { Answer, Call } from './Call';
import { advertHits, allPetHits, searched } from './listings';
import { kilometresBetween } from './search/distance';
import type { Hit } from './search/Hit';
import { findPlace, nameOf, placesOf } from './search/places';

/**
 * Tallies the names, skipping null, undefined and empty ones, with the most frequent first. Kent,
 * Devon, Kent gives Kent 2 and Devon 1. Equal counts stay in the order in which the names first
 * appeared, because the sort is stable.
 */
const count = (names: (string | null | undefined)[]) => {
  const counts = new Map<string, number>();
  for (const name of names) if (name) counts.set(name, (counts.get(name) ?? 0) + 1);
  return [...counts].map(([name, number]) => ({ name, count: number })).sort((a, b) => b.count - a.count);
};

const regionsOf = (
  { world }: Call,
  hits: Hit[],
  input: GetListingsForSearchInput,
): SearchLocationOption[] => {
  const places = searched(world, hits, input).map(({ advert }) => advert.listing.locationV3);
  // A place without adminRegion1 drops out altogether. One that has it but lacks adminRegion2
  // still counts for its region, so the inner counts can add up to less than the outer one.
  return count(places.map((place) => place?.adminRegion1)).map((region) => ({
    adminRegion1: region.name,
    count: region.count,
    adminRegion2: count(
      places.filter((place) => place?.adminRegion1 === region.name).map((place) => place?.adminRegion2),
    ),
  }));
};

export const locationAnswers = {
  getListingLocationOptions: ({ input }: QueryGetListingLocationOptionsArgs, call: Call) =>
    regionsOf(call, advertHits(call.world), input),
  getPetListingLocationOptions: ({ input }: QueryGetPetListingLocationOptionsArgs, call: Call) =>
    regionsOf(call, allPetHits(call.world), input),
  findSearchLocationV3: ({ input }: QueryFindSearchLocationV3Args, { world }: Call) =>
    findPlace(world, input.urlTree),
  // A distance that can't be computed becomes infinity, which puts that town behind each measured
  // one. With no postal town at all the answer is undefined.
  findNearestSearchLocationV3: ({ input }: QueryFindNearestSearchLocationV3Args, { world }: Call) =>
    placesOf(world)
      .filter(({ type }) => type === SearchLocationV3Type.PostalTown)
      .map((place) => ({
        place,
        distance: kilometresBetween(input, place.coordinates) ?? Number.POSITIVE_INFINITY,
      }))
      .sort((a, b) => a.distance - b.distance)[0]?.place,
  getSearchLocationV3Autocomplete: ({ input }: QueryGetSearchLocationV3AutocompleteArgs, { world }: Call) => {
    const typed = slugify(input.locationQuery);
    // An empty list of types means the same as no list: each type is allowed.
    const types = input.includedTypes?.length ? input.includedTypes : Object.values(SearchLocationV3Type);
    return placesOf(world)
      .filter(
        (place) => types.some((type) => type === place.type) && slugify(nameOf(place)).startsWith(typed),
      )
      .slice(0, 10);
  },
} satisfies Record<string, Answer>;
