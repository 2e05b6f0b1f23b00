/*
 * Draws a filter with several possible choices, either as checkboxes in the panel itself or, for
 * longer lists, through OptionsSelection. Both ways clear or change the same selection, which
 * comes from useFilterSelect.
 */
import { View } from 'react-native';
import { Checkbox } from '@/mobile-ui-library/Checkbox';
import { Label } from '@/mobile-ui-library/Label';
import { FilterCheckboxLabel } from '@/shared-common/filters/FilterDefinition';
import type { CheckboxListViewModel } from '../model/FilterViewModel';
import { MOST_INLINE_OPTIONS } from '../model/listLengths';
import { FilterRow } from '../rows/FilterRow';
import { FilterTitle } from '../rows/FilterTitle';
import { OptionsSelection } from './OptionsSelection';
import { RatingLabel } from './RatingLabel';
import { useFilterSelect } from './useFilterSelect';

export const CheckboxFilter = (filter: CheckboxListViewModel) => {
  // With the Rating label the value of an option is read as a number for RatingLabel; otherwise
  // its label is shown as plain text.
  const { title, name, options, checkboxLabel } = filter;
  // A box is ticked when the selection includes the very same option object, not an equal copy, so
  // the hook gets the array that is drawn below.
  const { selection, onSelect, clearSelection } = useFilterSelect({ options, name });
  // Four options still fit inline, five don't. The return has to stay below the hook, which must
  // run in every render.
  if (options.length > MOST_INLINE_OPTIONS) return <OptionsSelection {...filter} onClear={clearSelection} />;
  return (
    <FilterRow testID={`filters-${name}`}>
      <FilterTitle>{title}</FilterTitle>
      {/* The rows bring their own room. */}
      <View className="-my-250">
        {options.map((option) => (
          <Checkbox
            key={option.value}
            isFullRow
            className="gap-250"
            testID={`filters-${name}-${option.value}`}
            checked={selection.includes(option)}
            onCheckedChange={() => onSelect(option)}
            renderLabel={({ nativeID }) =>
              checkboxLabel === FilterCheckboxLabel.Rating ? (
                <RatingLabel nativeID={nativeID} rating={Number(option.value)} label={option.label} />
              ) : (
                <Label variant="inline" nativeID={nativeID}>
                  {option.label}
                </Label>
              )
            }
          />
        ))}
      </View>
    </FilterRow>
  );
};
