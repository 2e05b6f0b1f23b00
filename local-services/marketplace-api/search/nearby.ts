import type { SearchLocationV3FilterInput } from '@/shared-common/schema.generated';
import { SearchLocationV3Type } from '@/shared-common/schema.generated';
import type { World } from '../../world/World';
import { kilometresBetween } from './distance';
import type { Hit } from './Hit';
import { findPlace, placesOf } from './places';

type Location = SearchLocationV3FilterInput;

const regionsBelow = (world: World, adminRegion1?: string | null) =>
  placesOf(world).filter(
    (place) => place.type === SearchLocationV3Type.AdminRegion2 && place.adminRegion1 === adminRegion1,
  );

const isLeftOut = (world: World, { advert }: Hit, { exclude }: Location) =>
  (exclude ?? []).some(({ adminRegion1, adminRegion2 }) => {
    const place = advert.listing.locationV3;
    if (place?.adminRegion1 !== adminRegion1) return false;
    const isWhole = !adminRegion2?.length || adminRegion2.length >= regionsBelow(world, adminRegion1).length;
    return isWhole || (place?.adminRegion2 != null && adminRegion2.includes(place.adminRegion2));
  });

/** The hits around a town, with their distance from it, or those of a whole region. An unknown place has none. */
export const nearby = (world: World, hits: Hit[], location?: Location | null): Hit[] => {
  if (!location?.urlTree) return hits;
  const place = findPlace(world, location.urlTree);
  if (!place) return [];
  const kept = hits.filter((hit) => !isLeftOut(world, hit, location));
  if (place.type !== SearchLocationV3Type.PostalTown)
    return kept.filter(({ advert }) => advert.listing.locationV3?.urlTree?.startsWith(place.urlTree ?? ''));
  return kept
    .map((hit) => ({
      ...hit,
      distance: kilometresBetween(place.coordinates, hit.advert.listing.locationV3?.coordinates),
    }))
    .filter(
      ({ distance }) => distance !== undefined && distance <= (location.radius ?? Number.POSITIVE_INFINITY),
    );
};
