import { FlatList, View } from 'react-native';
import { getFailureKey } from '@/services/graphql/getFailureKey';
import type { LocationRecord } from '@/services/places/LocationRecord';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { RichText } from '@/translations/RichText';
import { BaseInput } from './base/BaseInput';
import { BasePicker } from './base/BasePicker';
import { LocationButton } from './form/LocationButton';
import { countryTranslationFullNames } from './location-search/countryTranslationFullNames';
import { LocationSuggestion } from './location-search/LocationSuggestion';
import { type KnownLocation, useLocationSearch } from './location-search/useLocationSearch';
import { NotFound } from './NotFound';
import { TextH6SemiBold } from './text/TextH6SemiBold';
import { TextPStandard } from './text/TextPStandard';

type Props = {
  defaultLocation?: KnownLocation | null;
  onPress: (location: LocationRecord) => void;
  onBlur?: () => void;
};

const describeFailure = ({ failure, isUnknown }: { failure?: unknown; isUnknown: boolean }) => {
  if (failure) return t(getFailureKey(failure, 'common:unknownErrorMobile'));
  return isUnknown ? t('validation:field.onlyLocation') : undefined;
};

/** Finds an address by its beginning, or by where the phone is. */
export const LocationSearch = ({ defaultLocation, onPress, onBlur }: Props) => {
  const search = useLocationSearch({ defaultLocation, onPress });
  const { supportedCountryCodes } = marketplace;
  return (
    <View className="flex-1 gap-300">
      <TextPStandard>
        <RichText i18nKey="addListing:pleaseEnterYourAddress" components={{ b: TextH6SemiBold }} />
      </TextPStandard>
      {supportedCountryCodes.length > 0 && (
        <BasePicker
          placeholder={t('postalCode:countryCodePlaceholder')}
          iconName={search.selectedCountryCode}
          options={supportedCountryCodes.map((code) => ({
            value: code.toLowerCase(),
            label: t(countryTranslationFullNames[code]),
          }))}
          selectedOption={search.selectedCountryCode}
          onChange={(value) => search.selectCountry(String(value))}
        />
      )}
      <View className="flex-1">
        <BaseInput
          value={search.inputValue}
          placeholder={t('myAccount:profile.locationPlaceholder')}
          onChangeText={search.setInputValue}
          onBlur={onBlur}
          onSubmit={search.onSubmit}
          returnKeyType="search"
          hasError={search.isUnknown}
          errorMessage={describeFailure(search)}
          postfix={
            <LocationButton
              countryCode={search.selectedCountryCode}
              value={search.inputValue}
              isBusy={search.loading}
              onPress={search.onLocate}
            />
          }
        />
        <FlatList
          data={search.suggestions}
          keyExtractor={({ place_id }) => place_id}
          renderItem={({ item }) => (
            <LocationSuggestion suggestion={item} onPress={search.onSuggestionPress} />
          )}
          ListEmptyComponent={search.isNothingFound ? <NotFound style={{ paddingTop: 40 }} /> : null}
          keyboardShouldPersistTaps="handled"
        />
      </View>
    </View>
  );
};
