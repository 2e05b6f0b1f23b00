/*
 * Runs the location screen: typed text is looked up after a pause, and a place is written to the
 * filter by pressing a suggestion or confirming its full name. Three states work together:
 * inputValue is the field, chosenName the text that needs no new search, and isUnknown the error
 * after a failed confirm.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useIsMounted } from '@/mobile-ui-library/useIsMounted';
import { useTypingPause } from '@/mobile-ui-library/useTypingPause';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import type { SearchLocationV3 } from '@/shared-common/schema.generated';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { marketplace } from '@/sites';
import type { FiltersParams } from '../FiltersParams';
import { useFiltersNavigation } from '../useFiltersNavigation';
import { addRadiusToLocation } from './addRadiusToLocation';
import { describeSuggestion, findTypedPlace } from './searchLocationNames';
import { useLocationGeoLocateV3 } from './useLocationGeoLocateV3';
import { useSearchLocationV3Autocomplete } from './useSearchLocationV3Autocomplete';

export const useFiltersLocationV3 = () => {
  const { filterName = 'location', currentValue } = useUnwrapParams<FiltersParams['Location']>();
  const { setFilter } = useListingsSearchCriteria();
  const { backToFilters } = useFiltersNavigation();
  const notification = useNotification();
  const isMounted = useIsMounted();
  const pause = useTypingPause('cancel', 400);
  const { onQuery, ...search } = useSearchLocationV3Autocomplete({ notification });
  /** What the filter holds, as text. */
  const [chosenName, setChosenName] = useState(
    currentValue ? describeSuggestion(currentValue, marketplace).name : '',
  );
  const [inputValue, setInputValue] = useState(chosenName);
  const [isUnknown, setIsUnknown] = useState(false);

  const onChangeText = (text: string) => {
    // Leaving the field reports its text once more.
    if (text === inputValue) return;
    // The text is set at once and only the query waits, so typing never lags behind the request.
    setInputValue(text);
    setIsUnknown(false);
    pause.wait(() => onQuery(text));
  };
  const { handleOnLocateMe, isGeolocationLoading } = useLocationGeoLocateV3({
    filterName,
    setFilter,
    value: inputValue,
    notification,
    // A place that was found counts as chosen, so confirming its text just goes back.
    callback: (text, isFound) => {
      if (isFound) setChosenName(text);
      onChangeText(text);
    },
  });

  // Undefined passes through the && and empties the filter.
  const choose = (place: SearchLocationV3 | undefined) => {
    Keyboard.dismiss();
    setFilter(filterName, place && addRadiusToLocation(place, marketplace));
    backToFilters();
  };

  return {
    ...search,
    loading: search.loading || isGeolocationLoading,
    inputValue,
    /** What was typed is no place that can be searched. */
    isUnknown,
    onChangeText,
    // Resetting chosenName too lets a confirm of the empty field go straight back without writing
    // the filter again.
    onClear: () => {
      setChosenName('');
      setFilter(filterName, undefined);
    },
    onLocateMe: handleOnLocateMe,
    onItemPress: choose,
    /** Takes what was typed, where the list has it; else the screen stays. */
    onConfirm: async () => {
      const text = inputValue.trim();
      // Compared before the empty check: unchanged text, even with spaces added around it, leaves
      // the filter and its radius untouched.
      if (text === chosenName) return backToFilters();
      if (!text) return choose(undefined);
      // Drops the waiting lookup, since the same text is asked for right now.
      pause.cancel();
      const places = await onQuery(text);
      // Without an answer the text is not called unknown, and after leaving the screen a late
      // answer must not change the filter or navigate.
      if (!places || !isMounted()) return;
      const place = findTypedPlace(places, text, marketplace);
      if (place) choose(place);
      else setIsUnknown(true);
    },
  };
};
