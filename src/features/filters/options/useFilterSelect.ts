/*
 * Holds the logic of a select screen for both checkboxes and radio buttons. The choice is read
 * from the shared search criteria and written back there; only the search text and the options
 * kept on top are local state. A checkbox change leaves the screen open, while a radio choice
 * returns to the panel.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { FilterOption } from '@/shared-common/filters/FilterDefinition';
import { filterApi } from '@/shared-frontend/search/filterApi';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { marketplace } from '@/sites';
import { ALL } from '../model/makeFilter';
import { useFiltersNavigation } from '../useFiltersNavigation';
import { arrangeOptions, findChosen } from './optionList';

type Options = { options: FilterOption[]; name: string; moveCheckedToTop?: boolean };

/** The choice among a filter's options. Every change is a new search at once. */
export const useFilterSelect = ({ options, name, moveCheckedToTop = false }: Options) => {
  const { filters, setFilter } = useListingsSearchCriteria();
  const { backToFilters } = useFiltersNavigation();
  // These are the very objects of `options`, not copies, which is why `onSelect` can compare by
  // identity.
  const selection = findChosen(options, filterApi.filterToValue(name, filters[name], marketplace));

  // Rows move only when the search text changes: never under a finger that ticks them.
  const [{ searchValue, first }, setView] = useState({
    searchValue: '',
    first: moveCheckedToTop ? selection : [],
  });

  const clearSelection = () => setFilter(name, undefined);

  return {
    selection,
    onSelect: (option: FilterOption) => {
      Keyboard.dismiss();
      // With A and B chosen, ticking B leaves A, and ticking C gives A, B, C.
      const chosen = selection.includes(option)
        ? selection.filter((each) => each !== option)
        : [...selection, option];
      const values = chosen.map(({ value }) => value);
      // Unticking the last option removes the filter instead of storing an empty list.
      if (values.length) setFilter(name, filterApi.valueToFilter(name, values, { marketplace }));
      else clearSelection();
    },

    selectedRadioValue: String(selection[0]?.value ?? ''),
    onRadioValueChange: (value: string) => {
      Keyboard.dismiss();
      // `ALL` is an option in the list but not a stored filter, so choosing it removes the filter.
      setFilter(name, value === ALL ? undefined : value);
      backToFilters();
    },

    searchValue,
    onSearchValueChange: (text: string) =>
      setView({ searchValue: text, first: moveCheckedToTop ? selection : [] }),
    filteredOptions: arrangeOptions(options, first, searchValue),
    clearSelection,
  };
};
