/*
 * Draws one row of the category list and decides what a press on it means. A category with several
 * others below it is selected and the screen stays open, now showing that level; otherwise the
 * press also leads back to the filters.
 */
import { Pressable } from 'react-native';
import { CategoryIcon } from '@/features/listings/CategoryIcon';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import type { CategoryFilterOption } from '../model/FilterViewModel';
import { useFiltersNavigation } from '../useFiltersNavigation';

type Props = { category: CategoryFilterOption; onSelect: (category: CategoryFilterOption) => void };

export const FiltersCategoryItem = ({ category, onSelect }: Props) => {
  const { backToFilters } = useFiltersNavigation();
  const { options = [] } = category;
  // One option below is no real choice, so it takes the place of its parent: a category with
  // pets.horses alone below it selects pets.horses. Without options the category itself is
  // selected.
  const hasLevelBelow = options.length > 1;
  const choose = () => {
    onSelect((!hasLevelBelow && options[0]) || category);
    if (!hasLevelBelow) backToFilters();
  };
  return (
    <Pressable
      role="button"
      aria-label={category.label}
      testID={`filters-category-${category.value.split('.').at(-1)}`}
      className="h-[64px] flex-row items-center gap-300 bg-surface-primary px-300 active:bg-grey-50"
      onPress={choose}
    >
      <CategoryIcon category={category.value} />
      <TextPStandard className="flex-1">{category.label}</TextPStandard>
      {category.options && <BaseIcon name="ArrowRight" style={{ fontSize: 16, color: colors['grey-500'] }} />}
    </Pressable>
  );
};
