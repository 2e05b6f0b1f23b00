import { useNavigation, useRoute } from '@react-navigation/native';
import { LISTINGS_ROUTE, ROOT_ROUTE, TAB_ROUTE } from '@/navigation/routes';
import { isPetListing } from '@/shared-frontend/listings/isPetListing';
import type { ListingRecord, LitterPet } from '../ListingRecord';

/** Opens a pet of a litter in the listings tab: its own page where it has one, else a view of this record. */
export const useOpenLitterPet = (listing: ListingRecord) => {
  const navigation = useNavigation();
  const { key: openedFrom } = useRoute();
  return (pet: LitterPet) => {
    const target =
      isPetListing(listing) && pet.slug
        ? { screen: LISTINGS_ROUTE.PetListingDetails, params: { slug: pet.slug, openedFrom } }
        : { screen: LISTINGS_ROUTE.LitterDetails, params: { pet, listing } };
    navigation.navigate(
      ROOT_ROUTE.MainApp,
      { screen: TAB_ROUTE.Listings, params: { ...target, initial: false } },
      { pop: true },
    );
  };
};
