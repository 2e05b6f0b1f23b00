import { FILTER_ROUTE, LISTINGS_ROUTE, ROOT_ROUTE, TAB_ROUTE } from './routes';

type Target = { name: RootRoute; params?: object };
type RootRoute = (typeof ROOT_ROUTE)[keyof typeof ROOT_ROUTE];

const listingsRoutes: string[] = Object.values(LISTINGS_ROUTE);
const modals: RootRoute[] = [
  ROOT_ROUTE.Payments,
  ROOT_ROUTE.ConfirmCollection,
  ROOT_ROUTE.BuyerVas,
  ROOT_ROUTE.PayByPin,
  ROOT_ROUTE.BuyerApplicationWizard,
];

/** The listings tab with the route on top of the feed, so that going back leads to the feed. */
export const buildListingsTabParamsWithListingsAllBaseline = (routeName: string, params?: object) => {
  const feed = { name: LISTINGS_ROUTE.ListingsAll };
  const routes =
    routeName === LISTINGS_ROUTE.ListingsAll ? [{ ...feed, params }] : [feed, { name: routeName, params }];
  return { state: { routes, index: routes.length - 1 } };
};

/** Where a person goes on who had to sign in first. */
export const targetAfterAuth = (routeName: string, optionalParams?: object): Target => {
  if (routeName === TAB_ROUTE.AddListing) return { name: ROOT_ROUTE.MainApp };
  if (routeName === ROOT_ROUTE.Filters) {
    return { name: ROOT_ROUTE.Filters, params: { screen: FILTER_ROUTE.Main } };
  }
  const modal = modals.find((name) => name === routeName);
  if (modal) return { name: modal, params: optionalParams };
  if (listingsRoutes.includes(routeName)) {
    const params = buildListingsTabParamsWithListingsAllBaseline(routeName, optionalParams);
    return { name: ROOT_ROUTE.MainApp, params: { screen: TAB_ROUTE.Listings, params } };
  }
  return { name: ROOT_ROUTE.MainApp, params: { screen: routeName, params: optionalParams } };
};
