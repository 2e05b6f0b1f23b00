import { type SearchLocationV3, SearchLocationV3Type } from '@/shared-common/schema.generated';
import { type Town, townsOf } from '../../demo-data/towns';
import { urlTreeOf } from '../../demo-data/urlTree';
import { siteOf, type World } from '../../world/World';

const place = (type: SearchLocationV3Type, town: Town): SearchLocationV3 => {
  const { country, adminRegion1, adminRegion2, postalTown, latitude, longitude } = town;
  const parts = {
    [SearchLocationV3Type.Country]: { country },
    [SearchLocationV3Type.AdminRegion1]: { country, adminRegion1 },
    [SearchLocationV3Type.AdminRegion2]: { country, adminRegion1, adminRegion2 },
    [SearchLocationV3Type.PostalTown]: { country, adminRegion1, adminRegion2, postalTown },
  }[type];
  return {
    ...parts,
    type,
    urlTree: urlTreeOf(Object.values(parts)),
    indexed: true,
    coordinates: { latitude, longitude },
  };
};

/** Every place of the site that can be searched: its country, regions and towns, each once. */
export const placesOf = (world: World): SearchLocationV3[] => {
  const towns = townsOf(siteOf(world));
  const all = Object.values(SearchLocationV3Type).flatMap((type) => towns.map((town) => place(type, town)));
  return [...new Map(all.map((found) => [found.urlTree, found])).values()];
};

export const findPlace = (world: World, urlTree?: string | null) =>
  placesOf(world).find((found) => found.urlTree === urlTree);

export const nameOf = ({ postalTown, adminRegion2, adminRegion1, country }: SearchLocationV3) =>
  postalTown ?? adminRegion2 ?? adminRegion1 ?? country ?? '';
