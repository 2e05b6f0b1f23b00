import { useEffect } from 'react';
import { amplitude } from '@/services/analytics/amplitude';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { logger } from '@/services/logger/logger';
import { useUser } from '@/services/user/useUser';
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
  const { user } = useUser();
  const signInChanges = useSignInChanges();

  useEffect(() => {
    const id = user?.id ?? '';
    logger.setUser(id);
    amplitude.identifyUser(id);
  }, [user]);

  // Signing in or out empties the cache, and every heart belongs to somebody.
  return (
    <>
      <LaunchWork />
      <Search key={signInChanges} />
    </>
  );
};
