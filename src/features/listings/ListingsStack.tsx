import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { EmptyPlace } from '@/navigation/EmptyPlace';
import { generalHeaderOptions } from '@/navigation/generalHeaderOptions';
import { getScreens, type RouteMappings } from '@/navigation/getScreens';
import { LISTINGS_ROUTE } from '@/navigation/routes';
import { ListingsFiltersWizard } from './wizard/ListingsFiltersWizard';

const Stack = createNativeStackNavigator();
const firstScreenHeader = generalHeaderOptions({ hideBackButton: true, showInfoButton: true });

const screens: RouteMappings<typeof LISTINGS_ROUTE> = {
  [LISTINGS_ROUTE.ListingsAll]: { getComponent: () => EmptyPlace, options: firstScreenHeader },
  [LISTINGS_ROUTE.ListingDetails]: { getComponent: () => EmptyPlace },
  [LISTINGS_ROUTE.User]: { getComponent: () => EmptyPlace },
  [LISTINGS_ROUTE.Search]: { getComponent: () => ListingsFiltersWizard, options: { headerShown: false } },
  [LISTINGS_ROUTE.LitterDetails]: { getComponent: () => EmptyPlace },
  [LISTINGS_ROUTE.PetListingDetails]: { getComponent: () => EmptyPlace },
};

export const ListingsStack = () => (
  <Stack.Navigator screenOptions={generalHeaderOptions()}>
    {getScreens({ routes: LISTINGS_ROUTE, routeMappings: screens, Navigator: Stack })}
  </Stack.Navigator>
);
