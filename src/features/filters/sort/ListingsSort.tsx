import { BasePicker } from '@/mobile-ui-library/base/BasePicker';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { FilterTitle } from '../rows/FilterTitle';
import { useListingsSearchSortOptions } from './useListingsSearchSortOptions';

export const ListingsSort = () => {
  const { sort, setSort } = useListingsSearchCriteria();
  const isRelevanceSortingEnabled = useFeatureFlag(FeatureFlags.RelevanceSorting);
  const { sortOptions } = useListingsSearchSortOptions({ isRelevanceSortingEnabled, marketplace });
  return (
    <>
      <FilterTitle>{t('listings:sortBy')}</FilterTitle>
      <BasePicker
        options={sortOptions.map(({ key, value }) => ({ value, label: t(key) }))}
        selectedOption={sort}
        onChange={(value) => {
          const option = sortOptions.find((candidate) => candidate.value === value);
          if (option) setSort(option.value);
        }}
      />
    </>
  );
};
