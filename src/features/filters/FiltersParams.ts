/*
 * Types for the params handed over when a screen of the panel is opened, so that the opener and
 * the screen that reads them agree.
 */
import type { FilterOption, FilterRenderAs } from '@/shared-common/filters/FilterDefinition';
import type { LocationFilterValue } from '@/shared-common/filters/ListingsFilters';
import type { CategoryFilterOption } from './model/FilterViewModel';

/** What the screens of the panel take. */
export type FiltersParams = {
  MainFilter: object | undefined;
  FilterSelect: {
    name: string;
    title: string;
    type: FilterRenderAs;
    options: FilterOption[];
    isSearchEnabled: boolean;
  };
  Location: { filterName: string; currentValue?: LocationFilterValue };
  /**
   * The opener passes the options along.
   */
  Category: { options: CategoryFilterOption[] };
};
