/*
 * Turns the regions that the results fall into and the current exclusions into at most two groups
 * of checkboxes. A box says that a region is let in, while the filter keeps what is left out, so
 * each group's handler translates ticked values back into exclusions before it passes them up. The
 * order of the second group is held in state across renders, which keeps rows from moving under
 * the finger.
 */
import { useState } from 'react';
import type { ExcludedRegion } from '@/shared-common/filters/ListingsFilters';
import { isSameValue } from '@/shared-common/filters/sortedJSONStringify';
import type { SearchLocationOption } from '../model/SearchLocationOption';
import {
  excludeByRegion1,
  excludeByRegion2,
  findTickedRegions,
  makeRegionOptions,
  type RegionOption,
} from './regions';

export type RegionsProps = {
  searchLocationOptions: SearchLocationOption[];
  excludedRegions: ExcludedRegion[];
  onExcludedRegionsChange: (exclude: ExcludedRegion[]) => void;
};

/**
 * A single region leaves nothing to choose between, so its group becomes empty and is dropped at
 * the end.
 */
const ifSeveral = (options: RegionOption[]) => (options.length > 1 ? options : []);

export const useSearchLocationOptions = ({
  searchLocationOptions,
  excludedRegions,
  onExcludedRegionsChange,
}: RegionsProps) => {
  const options = makeRegionOptions(searchLocationOptions);
  const ticked = findTickedRegions(searchLocationOptions, excludedRegions);

  // Ticked counties come first, but a county that is just being ticked stays where it is.
  const occasion = { searchLocationOptions, regions: ticked.adminRegion1 };
  const [held, setHeld] = useState({ occasion, first: ticked.adminRegion2 });
  // Only new options or a change in the ticked adminRegion1 values take a new order. With B
  // ticked, A, B, C is shown as B, A, C, and ticking C afterwards leaves it so.
  const order = isSameValue(held.occasion, occasion) ? held : { occasion, first: ticked.adminRegion2 };
  // Setting state while rendering ends after one repeat, because the held occasion then equals the
  // current one.
  if (order !== held) setHeld(order);
  const isFirst = ({ value }: RegionOption) => order.first.includes(value);

  const countries = ifSeveral(options.adminRegion1);
  const counties = ifSeveral(options.adminRegion2);
  const groups = [
    {
      name: 'adminRegion1',
      options: countries,
      filterValue: ticked.adminRegion1,
      onChange: (values: string[]) =>
        onExcludedRegionsChange(excludeByRegion1(searchLocationOptions, values)),
    },
    {
      name: 'adminRegion2',
      options: countries.length
        ? [...counties.filter(isFirst), ...counties.filter((county) => !isFirst(county))]
        : counties,
      filterValue: ticked.adminRegion2,
      onChange: (values: string[]) =>
        onExcludedRegionsChange(excludeByRegion2(searchLocationOptions, values, excludedRegions)),
    },
  ] as const;
  return groups.filter((group) => group.options.length > 0);
};
