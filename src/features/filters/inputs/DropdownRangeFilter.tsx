/*
 * Draws the two ends of a range as a pair of dropdowns. Both work on the form passed in, which may
 * be shared with other fields, so a value set elsewhere shows here as a choice if it matches an
 * option.
 */
import { View } from 'react-native';
import { SelectField } from '@/mobile-ui-library/form/SelectField';
import { t } from '@/translations/i18n';
import type { SelectFilterOption } from '../model/FilterViewModel';
import { FilterTitle } from '../rows/FilterTitle';
import type { useFiltersRange } from './useFiltersRange';

type Props = Pick<ReturnType<typeof useFiltersRange>, 'fromName' | 'toName' | 'form'> & {
  title: string;
  /**
   * Matching is strict equality with the form's value, so 150 finds an option of 150, and 151
   * shows as no choice.
   */
  optionsFrom: SelectFilterOption[];
  optionsTo: SelectFilterOption[];
  /**
   * Runs right after a choice, without a typing pause, because a choice is complete at once.
   */
  handleSubmit: () => void;
};

export const DropdownRangeFilter = ({
  title,
  optionsFrom,
  optionsTo,
  fromName,
  toName,
  handleSubmit,
  form,
}: Props) => (
  <>
    <FilterTitle>{title}</FilterTitle>
    <View className="flex-row gap-200">
      {[
        { field: fromName, options: optionsFrom, placeholder: t('common:from') },
        { field: toName, options: optionsTo, placeholder: t('common:to') },
      ].map(({ field, options, placeholder }) => (
        <View key={field} className="flex-1">
          <SelectField
            {...form}
            // A height between the classes belongs to none of them.
            watch={() => options.find(({ value }) => value === form.watch(field))?.value}
            defaultValue={form.watch(field)}
            name={field}
            error={form.formState.errors[field]}
            options={options}
            placeholder={placeholder}
            accessibilityLabel={`${title}, ${placeholder}`}
            onChange={handleSubmit}
          />
        </View>
      ))}
    </View>
  </>
);
