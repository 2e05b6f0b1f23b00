import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { EmptyPlace } from '@/navigation/EmptyPlace';
import { generalHeaderOptions } from '@/navigation/generalHeaderOptions';
import { getScreens, type RouteMappings } from '@/navigation/getScreens';
import { LISTINGS_ROUTE } from '@/navigation/routes';
import { Listings } from './Listings';
import { ListingsFiltersWizard } from './wizard/ListingsFiltersWizard';

const Stack = createNativeStackNavigator();
const firstScreenHeader = generalHeaderOptions({ hideBackButton: true, showInfoButton: true });

const screens: RouteMappings<typeof LISTINGS_ROUTE> = {
  [LISTINGS_ROUTE.ListingsAll]: { getComponent: () => Listings, options: firstScreenHeader },
  [LISTINGS_ROUTE.ListingDetails]: { getComponent: () => EmptyPlace },
  [LISTINGS_ROUTE.User]: { getComponent: () => EmptyPlace },
  [LISTINGS_ROUTE.Search]: { getComponent: () => ListingsFiltersWizard, options: { headerShown: false } },
  [LISTINGS_ROUTE.LitterDetails]: {
    getComponent: () => EmptyPlace,
    options: { headerShown: false, animation: 'fade_from_bottom', animationDuration: 250 },
  },
  [LISTINGS_ROUTE.PetListingDetails]: { getComponent: () => EmptyPlace },
};

export const ListingsStack = () => (
  <Stack.Navigator screenOptions={generalHeaderOptions()}>
    {getScreens({ routes: LISTINGS_ROUTE, routeMappings: screens, Navigator: Stack })}
  </Stack.Navigator>
);
