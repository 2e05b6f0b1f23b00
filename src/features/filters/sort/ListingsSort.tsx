/*
 * Shows the heading and the picker for the order of listings. The options depend on the feature
 * flag, the site and the location searched for. The current order and its setter come from the
 * shared search criteria, so a choice goes straight into the search without local state.
 */
import { SortPicker } from '@/features/listings/SortPicker';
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
      <SortPicker options={sortOptions} sort={sort} onSortChange={setSort} />
    </>
  );
};
