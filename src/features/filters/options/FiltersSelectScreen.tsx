/*
 * Shows the options of one filter on a screen of their own, with a search field where the route
 * asks for one. The route's parameters say what to list and how, and useFilterSelect holds the
 * search text and the selection. Checkboxes report to the hook one by one, whereas radio buttons
 * leave that to the group around them.
 */
import { FlatList, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Checkbox } from '@/mobile-ui-library/Checkbox';
import { Label } from '@/mobile-ui-library/Label';
import { NotFound } from '@/mobile-ui-library/NotFound';
import { RadioGroup, RadioGroupItem } from '@/mobile-ui-library/RadioGroup';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { type FilterOption, FilterRenderAs } from '@/shared-common/filters/FilterDefinition';
import type { FiltersParams } from '../FiltersParams';
import { RowSeparator } from '../rows/RowSeparator';
import { SelectSearchBar } from './SelectSearchBar';
import { useFilterSelect } from './useFilterSelect';

/**
 * The 56 of a row in rowProps and 1 for the separator. The list computes offsets from this without
 * measuring, so row 3 starts at 171; if a row's height changes, this has to follow or scrolling
 * lands in the wrong place.
 */
const ROW_HEIGHT = 57;

/**
 * Takes the option first and returns the function that a control calls with its nativeID, which
 * ties the text to that control.
 */
const labelOf =
  ({ label }: FilterOption) =>
  ({ nativeID }: { nativeID: string }) => (
    <Label variant="inline" nativeID={nativeID}>
      {label}
    </Label>
  );

/**
 * Only the last part of a dotted value goes into the testID: one that ends in ".saddles" gives
 * "filter-breed-saddles". The prefix is the same for each filter.
 */
const rowProps = ({ value }: FilterOption) => ({
  className: 'h-[56px] px-300',
  testID: `filter-breed-${value.split('.').at(-1)}`,
});

/** All options of one filter: several to tick, or one to choose. */
export const FiltersSelectScreen = () => {
  // The defaults let the screen draw an empty list when parameters are absent.
  const {
    options = [],
    name = '',
    title = '',
    type,
    isSearchEnabled,
  } = useUnwrapParams<FiltersParams['FilterSelect']>();
  // Any other type, or none, is drawn as radio buttons.
  const isCheckboxList = type === FilterRenderAs.CheckboxList;
  // Ticked options move to the top only where several can be ticked.
  const select = useFilterSelect({ options, name, moveCheckedToTop: isCheckboxList });
  const { selection, onSelect, clearSelection } = select;
  const { bottom } = useSafeAreaInsets();

  // One list serves both kinds. The selection is passed as extraData because FlatList doesn't
  // redraw its rows for a change outside its own props, and ticks would then look stale.
  const list = (
    <FlatList
      testID="filters-select-list"
      data={select.filteredOptions}
      extraData={selection}
      keyExtractor={({ value }) => value}
      renderItem={({ item }) =>
        isCheckboxList ? (
          <Checkbox
            {...rowProps(item)}
            isFullRow
            checked={selection.includes(item)}
            onCheckedChange={() => onSelect(item)}
            renderLabel={labelOf(item)}
          />
        ) : (
          <RadioGroupItem
            {...rowProps(item)}
            value={item.value}
            labelPosition="start"
            renderLabel={labelOf(item)}
          />
        )
      }
      getItemLayout={(_data, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
      ItemSeparatorComponent={RowSeparator}
      ListEmptyComponent={<NotFound style={{ paddingTop: 40 }} />}
      initialNumToRender={14}
      keyboardShouldPersistTaps="handled"
    />
  );

  // Radio items carry no checked state or handler, so their list has to stand inside the
  // RadioGroup. The search bar gets a clear action only while something is selected.
  return (
    <View className="flex-1 bg-surface-primary" style={{ paddingBottom: bottom }}>
      {isSearchEnabled && (
        <SelectSearchBar
          title={title}
          value={select.searchValue}
          onChangeText={select.onSearchValueChange}
          onClear={selection.length ? clearSelection : undefined}
        />
      )}
      {isCheckboxList ? (
        list
      ) : (
        <RadioGroup
          className="flex-1"
          value={select.selectedRadioValue}
          onValueChange={select.onRadioValueChange}
        >
          {list}
        </RadioGroup>
      )}
    </View>
  );
};
