import { BaseLink } from '@/mobile-ui-library/base/BaseLink';
import { t } from '@/translations/i18n';
import { useFiltersNavigation } from './useFiltersNavigation';

/** Applies nothing by itself: every choice has reached the search already. */
export const FilterSelectHeaderRight = ({ onPress }: { onPress?: () => void }) => {
  const { backToFilters } = useFiltersNavigation();
  return (
    <BaseLink
      role="button"
      className="px-100"
      testID="filters-select-confirm-button"
      text={t('common:ready')}
      onPress={onPress ?? backToFilters}
    />
  );
};
