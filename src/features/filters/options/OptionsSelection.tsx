/*
 * Shows a filter as a single row with its title and the labels chosen so far, and opens the select
 * screen when pressed. The stored filter passes through `filterApi.filterToValue`, and
 * `describeChosen` turns the result into text. The row keeps no state, so it follows the shared
 * search criteria.
 */
import { FILTER_ROUTE } from '@/navigation/routes';
import { filterApi } from '@/shared-frontend/search/filterApi';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { marketplace } from '@/sites';
import type { CheckboxListViewModel, RadioListViewModel } from '../model/FilterViewModel';
import { FilterRow } from '../rows/FilterRow';
import { Selection } from '../rows/Selection';
import { useFiltersNavigation } from '../useFiltersNavigation';
import { describeChosen } from './optionList';

type List = CheckboxListViewModel | RadioListViewModel;
/**
 * Only the fields that both list kinds share are taken, so a checkbox list and a radio list can
 * use the same row.
 */
type Props = Pick<List, 'title' | 'name' | 'options' | 'searchable' | 'renderAs'> & {
  /** Without it there is nothing to go back to. */
  onClear?: () => void;
};

/** The row of a filter whose options have a screen of their own. */
export const OptionsSelection = ({ title, name, options, searchable, renderAs, onClear }: Props) => {
  // With nothing chosen, `describeChosen` gives an empty text, and `Selection` then shows the
  // title alone with an arrow.
  const { filters } = useListingsSearchCriteria();
  const { open } = useFiltersNavigation();
  return (
    <FilterRow testID={`filters-${name}`}>
      <Selection
        placeholder={title}
        selection={describeChosen(options, filterApi.filterToValue(name, filters[name], marketplace))}
        onSelectionPress={() =>
          open(FILTER_ROUTE.FilterSelect, {
            options,
            isSearchEnabled: searchable,
            type: renderAs,
            name,
            title,
          })
        }
        onClearPress={onClear}
      />
    </FilterRow>
  );
};
