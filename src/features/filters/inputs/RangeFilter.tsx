/*
 * Draws a titled row with a from and a to input for one numeric filter. useCriteriaRange supplies
 * the form and the handlers that the inputs work with.
 */
import type { RangeViewModel } from '../model/FilterViewModel';
import { FilterRow } from '../rows/FilterRow';
import { FilterTitle } from '../rows/FilterTitle';
import { ListingsSort } from '../sort/ListingsSort';
import { InputRangeFilter } from './InputRangeFilter';
import { useCriteriaRange } from './useCriteriaRange';

type Props = Pick<RangeViewModel, 'title' | 'name' | 'prefix' | 'maxValue'> & { suffix?: string };

export const RangeFilter = ({ title, name, prefix, suffix, maxValue }: Props) => {
  // Without a maxValue, numbers up to 999,999,999 are accepted.
  const range = useCriteriaRange({ name, maxValue });
  // Sorting has its row right below the price.
  return (
    <>
      <FilterRow>
        <FilterTitle testID={`filters-title-${name}`}>{title}</FilterTitle>
        <InputRangeFilter {...range} name={name} title={title} prefix={prefix} suffix={suffix} />
      </FilterRow>
      {name === 'price' && (
        <FilterRow>
          <ListingsSort />
        </FilterRow>
      )}
    </>
  );
};
