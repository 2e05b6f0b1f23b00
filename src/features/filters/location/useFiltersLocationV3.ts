import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useTypingPause } from '@/mobile-ui-library/useTypingPause';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import type { SearchLocationV3 } from '@/shared-common/schema.generated';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { marketplace } from '@/sites';
import type { FiltersParams } from '../FiltersParams';
import { addRadiusToLocation } from './addRadiusToLocation';
import { describeSuggestion } from './searchLocationNames';
import { useLocationGeoLocateV3 } from './useLocationGeoLocateV3';
import { useSearchLocationV3Autocomplete } from './useSearchLocationV3Autocomplete';

export const useFiltersLocationV3 = () => {
  const { filterName = 'location', currentValue } = useUnwrapParams<FiltersParams['Location']>();
  const { setFilter } = useListingsSearchCriteria();
  const navigation = useNavigation();
  const notification = useNotification();
  const pause = useTypingPause('cancel', 400);
  const { onQuery, ...search } = useSearchLocationV3Autocomplete({ notification });
  const [inputValue, setInputValue] = useState(
    currentValue ? describeSuggestion(currentValue, marketplace).name : '',
  );

  const onChangeText = (text: string) => {
    // Leaving the field reports its text once more.
    if (text === inputValue) return;
    setInputValue(text);
    pause.wait(() => onQuery(text));
  };
  const { handleOnLocateMe, isGeolocationLoading } = useLocationGeoLocateV3({
    filterName,
    setFilter,
    notification,
    callback: onChangeText,
  });

  return {
    ...search,
    loading: search.loading || isGeolocationLoading,
    inputValue,
    onChangeText,
    onClear: () => setFilter(filterName, undefined),
    onLocateMe: handleOnLocateMe,
    onItemPress: (place: SearchLocationV3) => {
      Keyboard.dismiss();
      setFilter(filterName, addRadiusToLocation(place, marketplace));
      navigation.goBack();
    },
  };
};
