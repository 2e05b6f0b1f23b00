import { getFocusedRouteNameFromRoute } from '@react-navigation/native';

type TabRoute = Parameters<typeof getFocusedRouteNameFromRoute>[0];

/** Screens inside a tab that take the whole window. */
const routesWithoutTabBar: string[] = [];

export const getTabBarStyle = (route: TabRoute) => {
  const focused = getFocusedRouteNameFromRoute(route);
  const isHidden = focused !== undefined && routesWithoutTabBar.includes(focused);
  return { display: isHidden ? ('none' as const) : ('flex' as const) };
};
