import { View } from 'react-native';
import { SearchBar } from '../search-bar/SearchBar';
import { FiltersButton } from './FiltersButton';

export const ListingsHeader = ({ appliedFiltersCount }: { appliedFiltersCount: number }) => (
  <View className="h-[80px] flex-row border-b border-border-secondary bg-surface-primary pb-300 pt-200">
    <View className="w-[80%] pl-300">
      <SearchBar />
    </View>
    <FiltersButton appliedFiltersCount={appliedFiltersCount} />
  </View>
);
