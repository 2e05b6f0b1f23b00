/*
 * The screen on which a place for the search is typed, located or picked from suggestions.
 * useFiltersLocationV3 holds all the state; this component only spreads its values and actions
 * over the input, the list and the header. Submitting the keyboard and pressing the header button
 * both end in the same onConfirm, while pressing a row goes to onItemPress. The list lets taps
 * through while the keyboard is open, so a row answers the first press.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { FlatList, View } from 'react-native';
import { BaseInput } from '@/mobile-ui-library/base/BaseInput';
import { LocationButton } from '@/mobile-ui-library/form/LocationButton';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';
import { FilterSelectHeaderRight } from '../FilterSelectHeaderRight';
import { RowSeparator } from '../rows/RowSeparator';
import { FiltersLocationItem } from './FiltersLocationItem';
import { LocationEmptyList } from './LocationEmptyList';
import { useFiltersLocationV3 } from './useFiltersLocationV3';

export const FiltersLocationScreen = () => {
  const navigation = useNavigation();
  const { inputValue, loading, suggestions, isNothingFound, isUnknown, onItemPress, onConfirm, ...actions } =
    useFiltersLocationV3();
  // onConfirm is a new function on each render and closes over the text typed so far. The header
  // button is set only when navigation changes, so it has to go through this effect event; calling
  // onConfirm directly would confirm the text of the first render.
  const confirm = useEffectEvent(onConfirm);
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <FilterSelectHeaderRight onPress={() => confirm()} /> });
  }, [navigation]);

  return (
    <View className="flex-1 bg-surface-background">
      <View className="border-b border-border-secondary bg-surface-primary px-300 py-250">
        <BaseInput
          value={inputValue}
          onChangeText={actions.onChangeText}
          onClear={actions.onClear}
          onSubmit={onConfirm}
          hasError={isUnknown}
          errorMessage={isUnknown && t('validation:field.onlyLocation')}
          placeholder={t('listings:locationInputPlaceholder')}
          returnKeyType="search"
          prefix={<BaseIcon name="Search" style={{ fontSize: 24, color: colors['color-brand'] }} />}
          postfix={<LocationButton value={inputValue} isBusy={loading} onPress={actions.onLocateMe} />}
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
