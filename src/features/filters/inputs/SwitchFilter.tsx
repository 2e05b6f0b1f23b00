/*
 * Draws a filter that is on or off. The switch keeps no state: it shows what the search holds and
 * writes a change straight back.
 */
import { BaseSwitch } from '@/mobile-ui-library/base/BaseSwitch';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import type { SwitchViewModel } from '../model/FilterViewModel';
import { FilterRow } from '../rows/FilterRow';
import { FilterTitle } from '../rows/FilterTitle';

type Props = Pick<SwitchViewModel, 'name' | 'label' | 'title'>;

export const SwitchFilter = ({ name, label, title }: Props) => {
  // Strictly true counts as on, so a filter that isn't set shows as off. Switching off passes
  // false, not undefined.
  const { filters, setFilter } = useListingsSearchCriteria();
  return (
    <FilterRow>
      <FilterTitle className="mb-100">{title}</FilterTitle>
      <BaseSwitch
        label={label}
        value={filters[name] === true}
        onValueChange={(isOn) => setFilter(name, isOn)}
      />
    </FilterRow>
  );
};
