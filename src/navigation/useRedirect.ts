import { StackActions, useNavigation } from '@react-navigation/native';
import type { AuthOstrellSource } from '@/shared-common/enums/AuthOstrellSource';
import type { RouteName } from './routeParams';
import { AUTH_ROUTE, ROOT_ROUTE, TAB_ROUTE } from './routes';
import { targetAfterAuth } from './targetAfterAuth';
import { useAddListingRedirectToWeb } from './useAddListingRedirectToWeb';

type WelcomeOptions = {
  /** Forgets all screens, and with them the other options. */
  resetRoutes?: boolean;
  /** Where to go on after signing in. */
  previousRoute?: string;
  params?: object;
  ostrell_source?: AuthOstrellSource;
};

type Navigation = {
  getParent: () => Navigation | undefined;
  getState: () => { routes: { name: string }[] } | undefined;
  /** Of what stands outside of all screens, whose `getState` knows nothing until somebody has gone somewhere. */
  getRootState?: () => { routes: { name: string }[] } | undefined;
};

const rootRouteNames = (navigation: Navigation): string[] => {
  const parent = navigation.getParent();
  if (parent) return rootRouteNames(parent);
  const state = navigation.getRootState?.() ?? navigation.getState();
  return (state?.routes ?? []).map(({ name }) => name);
};

/** The ways to the sign-in and back. */
export const useRedirect = () => {
  const navigation = useNavigation();
  const startAddListing = useAddListingRedirectToWeb();
  const resetTo = (name: RouteName, params?: object) =>
    navigation.reset({ index: 0, routes: [{ name, params }] });
  // Straight from the onboarding there are no tabs yet, and nobody goes back to it from them.
  const hasTabs = () => rootRouteNames(navigation).includes(ROOT_ROUTE.MainApp);
  const tabsRedirect = (params: object) => {
    if (hasTabs()) navigation.navigate(ROOT_ROUTE.MainApp, params, { pop: true });
    else resetTo(ROOT_ROUTE.MainApp, params);
  };

  return {
    redirectToPreviousPageAfterAuth: (routeName: string, optionalParams?: object) => {
      if (routeName === TAB_ROUTE.AddListing) startAddListing();
      const { name, params } = targetAfterAuth(routeName, optionalParams);
      if (!hasTabs()) return resetTo(name, params);
      // Back to where it lies, else in place of the sign-in: nobody returns there signed in.
      navigation.dispatch(StackActions.popTo(name, params));
    },
    welcomePageRedirect: ({ resetRoutes, previousRoute, params, ostrell_source }: WelcomeOptions = {}) => {
      if (resetRoutes) return resetTo(ROOT_ROUTE.WelcomeScreen);
      navigation.navigate(ROOT_ROUTE.Auth, {
        screen: AUTH_ROUTE.IdentityScreen,
        params: { previousRoute, ostrell_source, optionalParams: params },
      });
    },
    /** To a tab, and to a screen in it. */
    tabsRedirect,
    mainPageRedirect: () => tabsRedirect({ screen: TAB_ROUTE.Listings }),
    mainPageRedirectResetRouting: () => resetTo(ROOT_ROUTE.MainApp),
  };
};
