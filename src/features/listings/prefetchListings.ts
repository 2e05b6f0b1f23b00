import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { isStoredFlagOn } from '@/services/flags/isStoredFlagOn';
import { sessionRestored } from '@/services/session/sessionRestored';
import { getInitialListingsSearchCriteria } from '@/shared-frontend/search/getInitialListingsSearchCriteria';
import { makeSearchVariables } from '@/shared-frontend/search/makeSearchVariables';
import { categoriesInfo, marketplace } from '@/sites';
import { askForListings } from './searchAnswers';

/** Sends the first search while the app is still being drawn. The list shows its answer, or its failure. */
export const prefetchListings = async () => {
  const isPetListingSearchEnabled = await isStoredFlagOn(FeatureFlags.PetListingSearch);
  await sessionRestored;
  const variables = makeSearchVariables({
    criteria: getInitialListingsSearchCriteria({ marketplace }),
    marketplace,
    categoriesInfo,
    isPetListingSearchEnabled,
  });
  await askForListings({ isForPets: isPetListingSearchEnabled, variables });
};
