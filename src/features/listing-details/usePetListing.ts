import { useFocusEffect } from '@react-navigation/native';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { useDetailsData } from './data/useDetailsData';
import { useListingHead } from './data/useListingHead';
import { usePetListingPetsInLitter } from './data/useLitter';
import type { ListingDetailsParams } from './ListingRecord';
import { useGetPetListingDetailsBySlugQuery } from './listingDetails.generated';

/** One pet, by the pet's slug. Pets come and go quickly, so every return to the page asks again. */
export const usePetListing = () => {
  const { slug = '' } = useUnwrapParams<ListingDetailsParams>();
  const { data, loading, error, refetch } = useGetPetListingDetailsBySlugQuery({
    variables: { slug },
    notifyOnNetworkStatusChange: false,
  });
  useFocusEffect(() => {
    // After a failed one the page stays as it was.
    refetch({ slug }).catch(() => undefined);
  });
  const listing = data?.getPetListingBySlug;
  const { litter, renewLitter } = usePetListingPetsInLitter({
    slug: listing?.slug,
    petSlug: listing?.petSlug,
  });
  const head = useListingHead('PetListing', slug);
  const refetchAll = () => Promise.all([refetch(), renewLitter()]);
  return useDetailsData({ listing, head, loading, error, refetch: refetchAll, litter });
};
