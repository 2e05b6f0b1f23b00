/*
 * Draws a filter with a single choice as a picker. The criteria hold the value in the filter's own
 * form, so filterApi converts it on the way in and back again when a choice is made.
 */
import { BasePicker } from '@/mobile-ui-library/base/BasePicker';
import { filterApi } from '@/shared-frontend/search/filterApi';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { marketplace } from '@/sites';
import type { SelectViewModel } from '../model/FilterViewModel';
import { FilterRow } from '../rows/FilterRow';
import { FilterTitle } from '../rows/FilterTitle';

type Props = Pick<SelectViewModel, 'title' | 'options' | 'name'>;

export const DropdownFilter = ({ title, options, name }: Props) => {
  const { filters, setFilter } = useListingsSearchCriteria();
  // Null and undefined both leave the picker without a choice, while 0 counts as one. Other values
  // become numbers to match numeric options, such as "5" to 5.
  const value = filterApi.filterToValue(name, filters[name], marketplace);
  return (
    <FilterRow testID={`filters-${name}`}>
      <FilterTitle>{title}</FilterTitle>
      <BasePicker
        options={options}
        placeholder={title}
        selectedOption={value == null ? undefined : Number(value)}
        onChange={(choice) => setFilter(name, filterApi.valueToFilter(name, choice, { marketplace }))}
      />
    </FilterRow>
  );
};
