type State = { index?: number; routes: readonly { name: string; state?: State }[] };

/** The name of the deepest focused route. */
export const getActiveRouteName = (state?: State): string | undefined => {
  const route = state?.routes[state.index ?? 0];
  return route?.state ? getActiveRouteName(route.state) : route?.name;
};
