import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { categoriesInfo, marketplace } from '@/sites';
import { LaunchWork } from './LaunchWork';
import { Listings as Results } from './results/Listings';
import { useListingsSearch } from './search/useListingsSearch';
import { useSignInChanges } from './useSignInChanges';

const Search = () => {
  const search = useListingsSearch({
    marketplace,
    categoriesInfo,
    isPetListingSearchEnabled: useFeatureFlag(FeatureFlags.PetListingSearch),
    isAutoVideoPlayEnabled: useFeatureFlag(FeatureFlags.AutoVideoPlayForPetSearch),
  });
  return <Results {...search} />;
};

/** The first screen of the app. */
export const Listings = () => {
  const signInChanges = useSignInChanges();

  // Signing in or out empties the cache, and every heart belongs to somebody.
  return (
    <>
      <LaunchWork />
      <Search key={signInChanges} />
    </>
  );
};
