/*
 * Shows the panel's main screen: a scrolling list of filters above a fixed bar with two buttons.
 * The list comes from useFilters and is drawn by FilterRenderer, whose filters write to the shared
 * search themselves. This screen therefore holds no values of its own and has nothing to submit
 * when it is left.
 */
import { useNavigation } from '@react-navigation/native';
import { Keyboard, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SaveSearchModal } from '@/features/listings/SaveSearchModal';
import { useSaveSearchButton } from '@/features/listings/useSaveSearchButton';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { LISTINGS_ROUTE, ROOT_ROUTE, TAB_ROUTE } from '@/navigation/routes';
import { t } from '@/translations/i18n';
import { FilterRenderer } from './FilterRenderer';
import { useFilters } from './useFilters';

/** Every change is a new search at once: both buttons only lead on. */
export const FiltersScreen = () => {
  const { filtersList, onClear, isCleared } = useFilters();
  // The hook gives the press handler and the modal's props together. The modal has to stay mounted
  // below, or pressing the button would have nothing to show.
  const { saveSearch, saveSearchModal } = useSaveSearchButton();
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();

  // Dismissing the keyboard takes the focus from the field, and a text filter writes its text on
  // blur without waiting for its typing pause. The pop flags go back to a results screen that is
  // already open instead of stacking another one on top.
  const handleShowResults = () => {
    Keyboard.dismiss();
    navigation.navigate(
      ROOT_ROUTE.MainApp,
      { screen: TAB_ROUTE.Listings, params: { screen: LISTINGS_ROUTE.ListingsAll, pop: true } },
      { pop: true },
    );
  };

  // A filter that is already cleared gets no onClear. The bar adds the bottom inset to its own 12,
  // so an inset of 34 gives a padding of 46.
  return (
    <View className="flex-1 bg-surface-background">
      <ScrollView
        testID="filters-scroll-view"
        keyboardShouldPersistTaps="handled"
        className="flex-1"
        contentContainerClassName="pt-300 pb-200"
      >
        {filtersList.map((filter) => (
          <FilterRenderer
            key={filter.name}
            filter={filter}
            onClear={isCleared(filter.name) ? undefined : onClear}
          />
        ))}
      </ScrollView>
      <View
        className="flex-row gap-200 border-t border-border-secondary bg-surface-primary px-300 pt-250"
        style={{ paddingBottom: bottom + 12 }}
      >
        <Button
          size="large"
          variant="secondary"
          // Both keep their one line on the smallest phones.
          className="gap-200 px-250"
          icon={({ color }) => <BaseIcon name="Heart" style={{ fontSize: 24, color }} />}
          onPress={saveSearch}
        >
          {t('listings:saveSearch')}
        </Button>
        <Button
          size="large"
          className="flex-1 px-250"
          testID="filters-show-results-button"
          onPress={handleShowResults}
        >
          {t('listings:showResults')}
        </Button>
      </View>
      <SaveSearchModal {...saveSearchModal} />
    </View>
  );
};
