import { useDeferredValue, useRef } from 'react';
import { type LayoutRectangle, ScrollView, useWindowDimensions } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { spacing } from '@/mobile-ui-library/theme/spacing';
import { colors } from '@/mobile-ui-library/theme/theme';
import { findDefaultListingTypeByCategory } from '@/shared-common/catalogue/makeAttributeOptions';
import { getInitialListingsSearchCriteria } from '@/shared-frontend/search/getInitialListingsSearchCriteria';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { categoriesInfo, marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { Chip } from './Chip';
import { findOnlySubcategory, type QuickFilters } from './makeQuickFilters';

const MARGIN = spacing['spacing-300'];

export const QuickFiltersRow = ({
  filterName,
  filterOptions,
  filterValue,
  shouldHaveBackBtn,
  parentFilterValue,
}: QuickFilters) => {
  const { setFilter, resetFilters, staticFilters } = useListingsSearchCriteria();
  const row = useRef<ScrollView>(null);
  // The others lie beyond the row's edge, and are drawn after the first cards.
  const shownOptions = useDeferredValue(filterOptions, filterOptions.slice(0, 3));
  const { width: windowWidth } = useWindowDimensions();

  /** What was chosen elsewhere may lie beyond the row's edge. */
  const reveal = ({ x, width }: LayoutRectangle) => {
    const hidden = x + width + MARGIN - windowWidth;
    if (hidden > 0) row.current?.scrollTo({ x: hidden, animated: false });
  };

  const chooseCategory = (value?: string) =>
    resetFilters({
      // Straight to the only kind: stopping at its category would search twice.
      category: findOnlySubcategory(marketplace, value) ?? value,
      listingType: findDefaultListingTypeByCategory({ categoriesInfo, category: value }),
    });
  const choose = (value: string) =>
    filterName === 'listingType' ? setFilter('listingType', value) : chooseCategory(value);
  const goBack = () =>
    chooseCategory(findOnlySubcategory(marketplace, parentFilterValue) ? undefined : parentFilterValue);
  const startAnew = () =>
    resetFilters({ ...getInitialListingsSearchCriteria({ marketplace }).filters, ...staticFilters });

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      className="grow-0"
      contentContainerClassName="gap-200 px-300 pt-250"
    >
      {shouldHaveBackBtn ? (
        <Chip
          label={t('common:back')}
          icon={
            <BaseIcon name="ArrowLeft" style={{ fontSize: 20, color: colors['color-content-primary'] }} />
          }
          onPress={goBack}
        />
      ) : (
        filterName === 'category' && (
          <Chip isFilled label={t('listings:chooseCategory')} onPress={startAnew} />
        )
      )}
      {shownOptions.map(({ key, value }) => {
        const isSelected = value === filterValue;
        return (
          <Chip
            key={value}
            label={t(key)}
            isSelected={isSelected}
            onPress={() => choose(value)}
            onLayout={isSelected ? ({ nativeEvent }) => reveal(nativeEvent.layout) : undefined}
          />
        );
      })}
    </ScrollView>
  );
};
