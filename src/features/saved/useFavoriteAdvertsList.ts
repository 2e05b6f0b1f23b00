import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { ListingCard } from '@/features/listing-tile/ListingCard';
import { listingNavigate } from '@/features/listing-tile/listingNavigate';
import { ROOT_ROUTE, TAB_ROUTE } from '@/navigation/routes';
import { useOnFocus } from '@/navigation/useOnFocus';
import { amplitude } from '@/services/analytics/amplitude';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { useFavoriteListings } from './useFavoriteListings';

export const useFavoriteAdvertsList = () => {
  const navigation = useNavigation();
  const favorites = useFavoriteListings({
    shouldShowPetListings: useFeatureFlag(FeatureFlags.PetListingSearch),
  });

  useEffect(() => {
    amplitude.myFavouritesPageSeen();
  }, []);

  // Hearts may have been pressed elsewhere. The first visit loads the list anyway.
  useOnFocus(() => {
    if (!favorites.loading) favorites.refetch();
  });

  return {
    ...favorites,
    /** Always in the saved tab, over the favourites, also from the list in the profile. */
    handleListingPress: (listing: ListingCard) =>
      listingNavigate({
        listing,
        navigateFunction: (screen, params) =>
          navigation.navigate(
            ROOT_ROUTE.MainApp,
            { screen: TAB_ROUTE.Saved, params: { screen, params, initial: false } },
            { pop: true },
          ),
      }),
  };
};
