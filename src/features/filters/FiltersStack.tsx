import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { EmptyPlace } from '@/navigation/EmptyPlace';
import { generalHeaderOptions } from '@/navigation/generalHeaderOptions';
import { getScreens, type RouteMappings } from '@/navigation/getScreens';
import { FILTER_ROUTE } from '@/navigation/routes';

const Stack = createNativeStackNavigator();

const screens: RouteMappings<typeof FILTER_ROUTE> = {
  [FILTER_ROUTE.Main]: { getComponent: () => EmptyPlace },
  [FILTER_ROUTE.FilterSelect]: { getComponent: () => EmptyPlace },
  [FILTER_ROUTE.Location]: { getComponent: () => EmptyPlace },
  [FILTER_ROUTE.Category]: { getComponent: () => EmptyPlace },
};

export const FiltersStack = () => (
  <Stack.Navigator screenOptions={generalHeaderOptions()}>
    {getScreens({ routes: FILTER_ROUTE, routeMappings: screens, Navigator: Stack })}
  </Stack.Navigator>
);
