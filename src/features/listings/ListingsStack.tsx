import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { detailsScreens, litterDetailsScreen } from '@/features/listing-details/detailsScreens';
import { userScreen } from '@/features/public-profile/userScreen';
import { generalHeaderOptions } from '@/navigation/generalHeaderOptions';
import { getScreens, type RouteMappings } from '@/navigation/getScreens';
import { lazyPart } from '@/navigation/lazyPart';
import { LISTINGS_ROUTE } from '@/navigation/routes';
import { Listings } from './ListingsHome';

const Stack = createNativeStackNavigator();
const firstScreenHeader = generalHeaderOptions({ hideBackButton: true, showInfoButton: true });

const ListingsFiltersWizard = lazyPart(
  async () => (await import('./wizard/ListingsFiltersWizard')).ListingsFiltersWizard,
);

const screens: RouteMappings<typeof LISTINGS_ROUTE> = {
  ...detailsScreens,
  [LISTINGS_ROUTE.ListingsAll]: { getComponent: () => Listings, options: firstScreenHeader },
  [LISTINGS_ROUTE.User]: userScreen,
  [LISTINGS_ROUTE.Search]: { getComponent: () => ListingsFiltersWizard, options: { headerShown: false } },
  [LISTINGS_ROUTE.LitterDetails]: litterDetailsScreen,
};

export const ListingsStack = () => (
  <Stack.Navigator screenOptions={generalHeaderOptions()}>
    {getScreens({ routes: LISTINGS_ROUTE, routeMappings: screens, Navigator: Stack })}
  </Stack.Navigator>
);
