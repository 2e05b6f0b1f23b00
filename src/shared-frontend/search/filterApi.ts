import type { FilterChip } from '@/shared-common/filters/FilterDefinition';
import { filtersDefinitions } from '@/shared-common/filters/filtersDefinitions';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { InvalidRange } from '@/shared-common/filters/ranges';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import type { Translate } from '@/shared-common/Translate';

/** A search saved elsewhere may hold a range that the filter doesn't offer: nothing of it is shown then. */
const orNothing = <T>(read: () => T) => {
  try {
    return read();
  } catch (error) {
    if (error instanceof InvalidRange) return undefined;
    throw error;
  }
};

/** Reads the filters by name. One that is not known, or has no rule of its own, keeps its value as it is. */
export const filterApi = {
  filterToValue: (name: string, value: unknown, marketplace: MarketplaceConfig) => {
    const convert = filtersDefinitions[name]?.filterToValue;
    return convert ? orNothing(() => convert(value, marketplace)) : value;
  },

  valueToFilter: (
    name: string,
    value: unknown,
    {
      marketplace,
      shouldConvertToUnit = true,
    }: { marketplace: MarketplaceConfig; shouldConvertToUnit?: boolean },
  ) => {
    const convert = filtersDefinitions[name]?.valueToFilter;
    return convert ? convert(value, marketplace, { shouldConvertToUnit }) : value;
  },

  showCondition: (name: string, filters: ListingsFilters, marketplace: MarketplaceConfig) =>
    filtersDefinitions[name]?.showCondition?.(filters, marketplace) ?? true,

  transformFilterToChips: (
    name: string,
    value: unknown,
    { t, marketplace }: { t: Translate; marketplace: MarketplaceConfig },
  ): FilterChip[] =>
    orNothing(() => filtersDefinitions[name]?.transformFilterToChips?.(value, t, marketplace)) ?? [],
};
