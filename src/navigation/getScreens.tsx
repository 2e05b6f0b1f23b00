import type { ComponentType } from 'react';

type Screen = { component: ComponentType<object> } | { getComponent: () => ComponentType<object> };
/** Screens whose ids differ are pages of their own, also under one name. */
type GetId = (route: { params?: Record<string, string | undefined> }) => string | undefined;
export type RouteMapping<TOptions = object> = Screen & {
  options?: TOptions;
  initialParams?: object;
  getId?: GetId;
};
export type RouteMappings<TRoutes extends Record<string, string>, TOptions = object> = Record<
  TRoutes[keyof TRoutes],
  RouteMapping<TOptions>
>;

type ScreenProps<TOptions> = {
  name: string;
  options?: TOptions;
  initialParams?: object;
  getId?: GetId;
} & Screen;

type Props<TRoutes extends Record<string, string>, TOptions> = {
  routes: TRoutes;
  routeMappings: Partial<RouteMappings<TRoutes, TOptions>>;
  Navigator: { Screen: unknown };
  onFilterRoutes?: (route: TRoutes[keyof TRoutes]) => boolean;
};

/** One screen for each route of a set, in the set's order. Every route that passes the filter has a mapping. */
export const getScreens = <TRoutes extends Record<string, string>, TOptions>({
  routes,
  routeMappings,
  Navigator,
  onFilterRoutes = () => true,
}: Props<TRoutes, TOptions>) => {
  // The library types a screen by the parameters of its stack, which a set of names doesn't know.
  const NavigatorScreen = Navigator.Screen as ComponentType<ScreenProps<TOptions>>;
  return (Object.values(routes) as TRoutes[keyof TRoutes][]).filter(onFilterRoutes).map((route) => {
    const mapping = routeMappings[route];
    if (!mapping) throw new Error(`Route ${route} has no screen`);
    return <NavigatorScreen key={route} name={route} {...mapping} />;
  });
};
