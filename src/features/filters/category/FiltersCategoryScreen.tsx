/*
 * Lists the categories of the current level. A press on a row changes the search through
 * onCategoryChange, and the hook then works out the next list from it, so moving between levels
 * needs no navigation.
 */
import { FlatList } from 'react-native';
import { BaseScreen } from '@/mobile-ui-library/base/BaseScreen';
import { RowSeparator } from '../rows/RowSeparator';
import { FiltersCategoryItem } from './FiltersCategoryItem';
import { useFiltersCategory } from './useFiltersCategory';

export const FiltersCategoryScreen = () => {
  // The header's back button calls the same hook and so sees the same level.
  const { categories, onCategoryChange } = useFiltersCategory();
  return (
    <BaseScreen edges={['bottom']}>
      <FlatList
        testID="filters-categories-list"
        data={categories}
        keyExtractor={({ value }) => value}
        renderItem={({ item }) => <FiltersCategoryItem category={item} onSelect={onCategoryChange} />}
        ItemSeparatorComponent={RowSeparator}
        initialNumToRender={20}
      />
    </BaseScreen>
  );
};
