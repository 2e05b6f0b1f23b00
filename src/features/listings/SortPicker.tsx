import { BasePicker } from '@/mobile-ui-library/base/BasePicker';
import type { ListingsSort } from '@/shared-common/enums/ListingsSort';
import { t } from '@/translations/i18n';

type Props = {
  options: { key: string; value: ListingsSort }[];
  sort: ListingsSort;
  onSortChange: (sort: ListingsSort) => void;
};

/** The order of a list of adverts. */
export const SortPicker = ({ options, sort, onSortChange }: Props) => (
  <BasePicker
    accessibilityLabel={t('listings:sortBy')}
    options={options.map(({ key, value }) => ({ label: t(key), value }))}
    selectedOption={sort}
    onChange={(value) => {
      const option = options.find((candidate) => candidate.value === value);
      if (option) onSortChange(option.value);
    }}
    testID="sort-picker"
  />
);
