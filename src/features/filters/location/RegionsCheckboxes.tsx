/*
 * A group of region checkboxes that folds when it is long. The ticked values belong to the caller:
 * each change sends the complete new list through onChange, and the boxes move only once
 * filterValue comes back changed.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { BaseLink } from '@/mobile-ui-library/base/BaseLink';
import { Checkbox } from '@/mobile-ui-library/Checkbox';
import { Label } from '@/mobile-ui-library/Label';
import { t } from '@/translations/i18n';
import { FilterTitle } from '../rows/FilterTitle';
import type { RegionOption } from './regions';

type Props = {
  name: 'adminRegion1' | 'adminRegion2';
  /**
   * Drawn in the order given, so the first ones are those seen while folded.
   */
  options: RegionOption[];
  /**
   * Holds the value of each ticked option, not its id.
   */
  filterValue?: string[];
  onChange: (values: string[]) => void;
  /**
   * With 4, six options show four boxes and a link that counts all 6; four options show no link.
   */
  visibleItemsCount?: number;
};

export const RegionsCheckboxes = ({
  name,
  options,
  filterValue = [],
  onChange,
  visibleItemsCount = 4,
}: Props) => {
  // Kept per group, so unfolding one leaves the other as it is.
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <View className="mt-300">
      <FilterTitle>{t(`filters:location.${name}`)}</FilterTitle>
      <View className="-my-250">
        {options.slice(0, isExpanded ? undefined : visibleItemsCount).map(({ id, label, value, count }) => (
          <Checkbox
            key={id}
            isFullRow
            className="gap-250"
            checked={filterValue.includes(value)}
            onCheckedChange={(isTicked) =>
              onChange(isTicked ? [...filterValue, value] : filterValue.filter((each) => each !== value))
            }
            renderLabel={({ nativeID }) => (
              <Label variant="inline" nativeID={nativeID}>
                {count == null ? label : `${label} (${count})`}
              </Label>
            )}
          />
        ))}
      </View>
      {options.length > visibleItemsCount && (
        <View className="mt-300">
          <BaseLink
            role="button"
            className="self-start"
            text={isExpanded ? t('filters:showLess') : t('filters:showAll', { count: options.length })}
            onPress={() => setIsExpanded(!isExpanded)}
          />
        </View>
      )}
    </View>
  );
};
