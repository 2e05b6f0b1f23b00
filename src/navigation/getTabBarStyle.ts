import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import { MY_ACCOUNT_ROUTE } from './routes';

type TabRoute = Parameters<typeof getFocusedRouteNameFromRoute>[0];

/** Screens inside a tab that take the whole window. */
const routesWithoutTabBar: string[] = [
  MY_ACCOUNT_ROUTE.PetParentAdd,
  MY_ACCOUNT_ROUTE.PetParentEdit,
  MY_ACCOUNT_ROUTE.PetParentSelectBreed,
];

export const getTabBarStyle = (route: TabRoute) => {
  const focused = getFocusedRouteNameFromRoute(route);
  const isHidden = focused !== undefined && routesWithoutTabBar.includes(focused);
  return { display: isHidden ? ('none' as const) : ('flex' as const) };
};
