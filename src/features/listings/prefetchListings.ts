import { getApolloClient } from '@/services/graphql/apolloClient';
import { sessionRestored } from '@/services/session/sessionRestored';
import { getInitialListingsSearchCriteria } from '@/shared-frontend/search/getInitialListingsSearchCriteria';
import { makeSearchVariables } from '@/shared-frontend/search/makeSearchVariables';
import { categoriesInfo, marketplace } from '@/sites';
import { GetListingsFeedsDocument } from './listings.generated';

/** Sends the first search while the app is still being drawn. The list's own query joins it. */
export const prefetchListings = async () => {
  await sessionRestored;
  const variables = makeSearchVariables({
    criteria: getInitialListingsSearchCriteria({ marketplace }),
    marketplace,
    categoriesInfo,
    isPetListingSearchEnabled: false,
  });
  // The list tells of a failure.
  await getApolloClient()
    ?.query({ query: GetListingsFeedsDocument, variables })
    .catch(() => undefined);
};
