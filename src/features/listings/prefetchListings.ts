import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { FeatureStorage } from '@/services/flags/FeatureStorage';
import { readFlagsOfLastStart } from '@/services/flags/flagsOfLastStart';
import { sessionRestored } from '@/services/session/sessionRestored';
import { getFirstSearch } from '@/shared-frontend/search/completeFilters';
import type { ListingsSearchCriteria } from '@/shared-frontend/search/ListingsSearchCriteria';
import { makeSearchVariables } from '@/shared-frontend/search/makeSearchVariables';
import { categoriesInfo, marketplace } from '@/sites';
import { askIfMissing } from './searchAnswers';

const ask = async (criteria: ListingsSearchCriteria, isPetListingSearchEnabled: boolean) => {
  await sessionRestored;
  const site = { marketplace, categoriesInfo, isPetListingSearchEnabled };
  const variables = makeSearchVariables({ criteria, ...site });
  await askIfMissing({ isForPets: isPetListingSearchEnabled, variables });
};

/** Sends the first search while the app is still being drawn. The list shows its answer, or its failure. */
export const prefetchListings = async () => {
  const flags = await readFlagsOfLastStart();
  await ask(getFirstSearch(marketplace), flags[FeatureFlags.PetListingSearch] === 'true');
};

/** Sends a changed search on its way before the change is drawn. */
export const askAhead = async (criteria: ListingsSearchCriteria) => {
  const flag = FeatureStorage.getFeatureFlags()[FeatureFlags.PetListingSearch];
  // Without the flags the list decides, once it knows them.
  if (flag) await ask(criteria, flag === 'true');
};
