/*
 * Converts between the regions ticked on screen and the exclusions the search stores.
 * makeRegionOptions gives the boxes and findTickedRegions their ticks; after a change, one of the
 * excludeBy functions builds the complete new list of exclusions from what is still ticked. All of
 * them are pure and match regions and counties by name.
 */
import type { ExcludedRegion } from '@/shared-common/filters/ListingsFilters';
import type { SearchLocationOption } from '../model/SearchLocationOption';

/** People tick what they want searched, the search holds what is left out. */
export type RegionOption = { id: string; label: string; value: string; count?: number | null };

/**
 * Counties without a name are dropped, as they could be neither shown nor excluded; a missing
 * count becomes 0 so that sorting works.
 */
const countiesOf = ({ adminRegion2 }: SearchLocationOption) =>
  (adminRegion2 ?? []).flatMap(({ name, count }) => (name ? { name, count: count ?? 0 } : []));

export const makeRegionOptions = (options: SearchLocationOption[]) => ({
  adminRegion1: options.map(
    ({ adminRegion1, count }): RegionOption => ({
      id: adminRegion1,
      label: adminRegion1,
      value: adminRegion1,
      count,
    }),
  ),
  adminRegion2: options
    .flatMap((option) =>
      countiesOf(option).map(
        // States share names of counties.
        ({ name, count }): RegionOption & { count: number } => ({
          id: `${option.adminRegion1}/${name}`,
          label: name,
          value: name,
          count,
        }),
      ),
    )
    .sort((a, b) => b.count - a.count),
});

export const findTickedRegions = (options: SearchLocationOption[], exclude: ExcludedRegion[]) => {
  const leftOut = new Set(exclude.flatMap(({ adminRegion2 }) => adminRegion2 ?? []));
  // A region is unticked only if it has an entry that covers all its counties. One county that is
  // nameless or not in the entry keeps it ticked; a region without counties is unticked by the
  // entry alone.
  const isTicked = (option: SearchLocationOption) => {
    const entry = exclude.find(({ adminRegion1 }) => adminRegion1 === option.adminRegion1);
    return (
      !entry ||
      (option.adminRegion2 ?? []).some(({ name }) => !name || !(entry.adminRegion2 ?? []).includes(name))
    );
  };
  return {
    adminRegion1: options.filter(isTicked).map(({ adminRegion1 }) => adminRegion1),
    adminRegion2: options
      .flatMap(countiesOf)
      .map(({ name }) => name)
      .filter((name) => !leftOut.has(name)),
  };
};

const exclusionOf = (option: SearchLocationOption, isLeftOut: (county: string) => boolean) => ({
  adminRegion1: option.adminRegion1,
  adminRegion2: countiesOf(option)
    .map(({ name }) => name)
    .filter(isLeftOut),
});

/**
 * Starts afresh from the ticked regions, so counties left out one by one in a region that stays
 * ticked are searched again.
 */
export const excludeByRegion1 = (options: SearchLocationOption[], ticked: string[]): ExcludedRegion[] =>
  options
    .filter(({ adminRegion1 }) => !ticked.includes(adminRegion1))
    .map((option) => exclusionOf(option, () => true));

/** Regions without counties of their own stay as they are. */
export const excludeByRegion2 = (
  options: SearchLocationOption[],
  ticked: string[],
  exclude: ExcludedRegion[],
): ExcludedRegion[] =>
  options.flatMap((option) => {
    // Such a region yields an empty county list below, which would otherwise read as nothing left
    // out and bring it back into the search.
    const isStillLeftOut =
      !countiesOf(option).length && exclude.some(({ adminRegion1 }) => adminRegion1 === option.adminRegion1);
    const entry = exclusionOf(option, (county) => !ticked.includes(county));
    return isStillLeftOut || entry.adminRegion2.length ? [entry] : [];
  });
