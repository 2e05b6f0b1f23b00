/*
 * Builds the stack navigator of the filter panel. The map ties the filter routes to a component
 * and header options, getScreens turns it into screens, and TitleHeader draws the header from
 * those options.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { getScreens, type RouteMappings } from '@/navigation/getScreens';
import { FILTER_ROUTE } from '@/navigation/routes';
import { TitleHeader } from '@/navigation/TitleHeader';
import { t } from '@/translations/i18n';
import { FiltersCategoryScreen } from './category/FiltersCategoryScreen';
import type { FiltersParams } from './FiltersParams';
import { FiltersScreen } from './FiltersScreen';
import {
  filterSelectHeader,
  filtersCategoryHeader,
  filtersHeader,
  filtersLocationHeader,
} from './filtersHeaders';
import { FiltersLocationScreen } from './location/FiltersLocationScreen';
import { FiltersSelectScreen } from './options/FiltersSelectScreen';

const Stack = createNativeStackNavigator();

/**
 * Options are functions, so t runs when they are asked for and not when this module loads.
 */
const screens: RouteMappings<typeof FILTER_ROUTE> = {
  [FILTER_ROUTE.Main]: { getComponent: () => FiltersScreen, options: () => filtersHeader(t) },
  [FILTER_ROUTE.FilterSelect]: {
    getComponent: () => FiltersSelectScreen,
    // The select screen serves many filters, so its title comes from the route params. Opening it
    // without params would fail here.
    options: ({ route }: { route: { params: FiltersParams['FilterSelect'] } }) => ({
      ...filterSelectHeader,
      title: route.params.title,
    }),
  },
  [FILTER_ROUTE.Location]: {
    getComponent: () => FiltersLocationScreen,
    options: () => filtersLocationHeader(t),
  },
  [FILTER_ROUTE.Category]: {
    getComponent: () => FiltersCategoryScreen,
    options: () => filtersCategoryHeader(t),
  },
};

/**
 * The shared header is set once for the navigator; the options above supply the title and the
 * buttons at its sides.
 */
export const FiltersStack = () => (
  <Stack.Navigator screenOptions={{ header: (props) => <TitleHeader {...props} /> }}>
    {getScreens({ routes: FILTER_ROUTE, routeMappings: screens, Navigator: Stack })}
  </Stack.Navigator>
);
