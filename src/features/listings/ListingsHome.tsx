import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { categoriesInfo, marketplace } from '@/sites';
import { LaunchWork } from './LaunchWork';
import { Listings as Results } from './results/ListingsResults';
import { useListingsSearch } from './search/useListingsSearch';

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
export const Listings = () => (
  <>
    <LaunchWork />
    <Search />
  </>
);
