/*
 * Builds a function that leads to a user's profile, through the navigator at hand or the Listings
 * tab.
 */
import { useNavigation } from '@react-navigation/native';
import { LISTINGS_ROUTE, ROOT_ROUTE, TAB_ROUTE } from '@/navigation/routes';
import type { UserProfileOstrellSource } from '@/shared-common/enums/UserProfileOstrellSource';

/** Opens a seller's public profile, in this stack where it has one. */
export const useOpenUserProfile = (userId?: string) => {
  const navigation = useNavigation();
  return (ostrell_source: UserProfileOstrellSource) => {
    const params = { userId, ostrell_source };
    const isHere = navigation.getState()?.routeNames.some((name) => name === LISTINGS_ROUTE.User);
    if (isHere) return navigation.navigate(LISTINGS_ROUTE.User, params);
    // `initial: false` keeps the first screen of the Listings stack beneath the profile, so that
    // going back has somewhere to land.
    navigation.navigate(
      ROOT_ROUTE.MainApp,
      { screen: TAB_ROUTE.Listings, params: { screen: LISTINGS_ROUTE.User, params, initial: false } },
      { pop: true },
    );
  };
};
