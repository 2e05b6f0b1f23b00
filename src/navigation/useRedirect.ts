import { useNavigation } from '@react-navigation/native';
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

/** The ways to the sign-in and back. */
export const useRedirect = () => {
  const navigation = useNavigation();
  const startAddListing = useAddListingRedirectToWeb();
  const resetTo = (name: RouteName) => navigation.reset({ index: 0, routes: [{ name }] });

  return {
    redirectToPreviousPageAfterAuth: (routeName: string, optionalParams?: object) => {
      if (routeName === TAB_ROUTE.AddListing) startAddListing();
      const { name, params } = targetAfterAuth(routeName, optionalParams);
      // Without `pop` a second set of tabs would be put on top of the first.
      navigation.navigate(name, params, { pop: true });
    },
    welcomePageRedirect: ({ resetRoutes, previousRoute, params, ostrell_source }: WelcomeOptions = {}) => {
      if (resetRoutes) return resetTo(ROOT_ROUTE.WelcomeScreen);
      navigation.navigate(ROOT_ROUTE.Auth, {
        screen: AUTH_ROUTE.IdentityScreen,
        params: { previousRoute, ostrell_source, optionalParams: params },
      });
    },
    mainPageRedirect: () =>
      navigation.navigate(ROOT_ROUTE.MainApp, { screen: TAB_ROUTE.Listings }, { pop: true }),
    mainPageRedirectResetRouting: () => resetTo(ROOT_ROUTE.MainApp),
  };
};
