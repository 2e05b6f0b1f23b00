import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { GalleryScreen } from '@/features/gallery/GalleryScreen';
import { generalHeaderOptions } from '@/navigation/generalHeaderOptions';
import { getScreens, type RouteMappings } from '@/navigation/getScreens';
import { MENU_ROUTE } from '@/navigation/routes';
import { DebugMenuRemoteUpdatesScreen } from './debug/DebugMenuRemoteUpdatesScreen';
import { DebugSettings } from './debug/DebugSettings';
import { Menu } from './Menu';
import { StaticPage } from './StaticPage';

const Stack = createNativeStackNavigator();

const screens: RouteMappings<typeof MENU_ROUTE> = {
  [MENU_ROUTE.SecondaryMenu]: { getComponent: () => Menu },
  [MENU_ROUTE.StaticPage]: { getComponent: () => StaticPage },
  [MENU_ROUTE.DebugSettings]: { getComponent: () => DebugSettings },
  [MENU_ROUTE.UpdatesInfo]: { getComponent: () => DebugMenuRemoteUpdatesScreen },
  [MENU_ROUTE.Gallery]: { getComponent: () => GalleryScreen },
};

export const MenuStack = () => (
  <Stack.Navigator screenOptions={generalHeaderOptions()}>
    {getScreens({ routes: MENU_ROUTE, routeMappings: screens, Navigator: Stack })}
  </Stack.Navigator>
);
