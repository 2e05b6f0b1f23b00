import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { isStoredFlagOn } from '@/services/flags/isStoredFlagOn';
import { getApolloClient } from '@/services/graphql/apolloClient';
import { sessionRestored } from '@/services/session/sessionRestored';
import { getInitialListingsSearchCriteria } from '@/shared-frontend/search/getInitialListingsSearchCriteria';
import { makeSearchVariables } from '@/shared-frontend/search/makeSearchVariables';
import { categoriesInfo, marketplace } from '@/sites';
import { GetListingsFeedsDocument, GetPetListingsFeedsDocument } from './listings.generated';

/** Sends the first search while the app is still being drawn. The list's own query joins it. */
export const prefetchListings = async () => {
  const isPetListingSearchEnabled = await isStoredFlagOn(FeatureFlags.PetListingSearch);
  await sessionRestored;
  const variables = makeSearchVariables({
    criteria: getInitialListingsSearchCriteria({ marketplace }),
    marketplace,
    categoriesInfo,
    isPetListingSearchEnabled,
  });
  // The list tells of a failure.
  const query = isPetListingSearchEnabled ? GetPetListingsFeedsDocument : GetListingsFeedsDocument;
  await getApolloClient()
    ?.query<unknown, typeof variables>({ query, variables })
    .catch(() => undefined);
};
