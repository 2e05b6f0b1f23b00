import { CommonActions, useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { LocationSearch } from '@/mobile-ui-library/LocationSearch';
import { NavigationBackButton } from '@/navigation/NavigationBackButton';
import { useNativeStackNavigatorOptions } from '@/navigation/useNativeStackNavigatorOptions';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import type { LocationRecord } from '@/services/places/LocationRecord';
import { t } from '@/translations/i18n';

/** Hands the chosen address to the screen beneath it. */
export const PayByPinLocationSearchScreen = () => {
  const navigation = useNavigation();
  const { location } = useUnwrapParams<{ location?: LocationRecord }>();
  useNativeStackNavigatorOptions({
    title: t('payByPin:contactDetails.address'),
    headerLeft: () => <NavigationBackButton />,
  });

  const choose = (place: LocationRecord) => {
    const beneath = navigation.getState()?.routes.at(-2);
    if (beneath) {
      navigation.dispatch({ ...CommonActions.setParams({ location: place }), source: beneath.key });
    }
    navigation.goBack();
  };
  return (
    <View className="flex-1 bg-surface-primary px-300 pt-300">
      <LocationSearch defaultLocation={location} onPress={choose} />
    </View>
  );
};
