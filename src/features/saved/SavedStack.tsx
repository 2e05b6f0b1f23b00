import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { detailsScreens } from '@/features/listing-details/detailsScreens';
import { generalHeaderOptions } from '@/navigation/generalHeaderOptions';
import { getScreens, type RouteMappings } from '@/navigation/getScreens';
import { SAVED_ROUTE } from '@/navigation/routes';
import { useSignInRequired } from '@/navigation/useSignInRequired';
import { FavoriteAdvertsScreen } from './FavoriteAdvertsScreen';

const Stack = createNativeStackNavigator();
const firstScreenHeader = generalHeaderOptions({ hideBackButton: true, showInfoButton: true });

const screens: RouteMappings<typeof SAVED_ROUTE> = {
  ...detailsScreens,
  [SAVED_ROUTE.FavoriteListings]: { getComponent: () => FavoriteAdvertsScreen, options: firstScreenHeader },
};

export const SavedStack = () => {
  useSignInRequired();
  return (
    <Stack.Navigator screenOptions={generalHeaderOptions()}>
      {getScreens({ routes: SAVED_ROUTE, routeMappings: screens, Navigator: Stack })}
    </Stack.Navigator>
  );
};
