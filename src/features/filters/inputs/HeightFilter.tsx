/*
 * Draws the height filter as dropdowns for size classes above number inputs for the same range.
 * Both get the same range object, so a class picked above fills the input below, and a typed
 * number that matches a class selects it.
 */
import { View } from 'react-native';
import { t } from '@/translations/i18n';
import type { HeightViewModel } from '../model/FilterViewModel';
import { FilterRow } from '../rows/FilterRow';
import { FilterTitle } from '../rows/FilterTitle';
import { DropdownRangeFilter } from './DropdownRangeFilter';
import { InputRangeFilter } from './InputRangeFilter';
import { useCriteriaRange } from './useCriteriaRange';

type Props = Pick<HeightViewModel, 'name' | 'sizeFromOptions' | 'sizeToOptions'> & {
  maxValue?: number;
  prefix?: string;
  suffix?: string;
};

/** Size classes and centimetres are two ways to set the same two ends. */
export const HeightFilter = ({ name, sizeFromOptions, sizeToOptions, maxValue, prefix, suffix }: Props) => {
  // Called once for both parts. Two calls would give two forms that could hold different ends.
  const range = useCriteriaRange({ name, maxValue });
  const title = t('categoriesInfo:categoryAttributes.height');
  return (
    <FilterRow>
      <DropdownRangeFilter
        {...range}
        title={t('attributes:size')}
        optionsFrom={sizeFromOptions}
        optionsTo={sizeToOptions}
      />
      <View className="h-300" />
      <FilterTitle>{title}</FilterTitle>
      <InputRangeFilter {...range} name={name} title={title} prefix={prefix} suffix={suffix} />
    </FilterRow>
  );
};
