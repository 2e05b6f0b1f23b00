import { FlatList, View } from 'react-native';
import { BaseInput } from '@/mobile-ui-library/base/BaseInput';
import { LocationButton } from '@/mobile-ui-library/form/LocationButton';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';
import { RowSeparator } from '../rows/RowSeparator';
import { FiltersLocationItem } from './FiltersLocationItem';
import { LocationEmptyList } from './LocationEmptyList';
import { useFiltersLocationV3 } from './useFiltersLocationV3';

export const FiltersLocationScreen = () => {
  const { inputValue, loading, suggestions, isNothingFound, onChangeText, onClear, onLocateMe, onItemPress } =
    useFiltersLocationV3();
  return (
    <View className="flex-1 bg-surface-background">
      <View className="border-b border-border-secondary bg-surface-primary px-300 py-250">
        <BaseInput
          value={inputValue}
          onChangeText={onChangeText}
          onClear={onClear}
          placeholder={t('listings:locationInputPlaceholder')}
          returnKeyType="search"
          prefix={<BaseIcon name="Search" style={{ fontSize: 24, color: colors['color-brand'] }} />}
          postfix={
            loading ? <Spinner colorClassName="accent-green-500" /> : <LocationButton onPress={onLocateMe} />
          }
          testID="filters-location-autocomplete"
        />
      </View>
      <FlatList
        data={suggestions}
        keyExtractor={({ urlTree }, index) => urlTree ?? String(index)}
        renderItem={({ item }) => <FiltersLocationItem item={item} onItemPress={onItemPress} />}
        ItemSeparatorComponent={RowSeparator}
        ListEmptyComponent={
          <LocationEmptyList loading={loading} isNothingToShow={!inputValue || isNothingFound} />
        }
        keyboardShouldPersistTaps="handled"
      />
    </View>
  );
};
