import { getApolloClient } from '@/services/graphql/apolloClient';
import { FindSearchLocationV3Document } from './savedSearches.generated';

/** The place that a search was saved with. Nothing when it can't be found. */
export const findSearchLocationV3 = async ({ urlTree }: { urlTree?: string | null }) => {
  const client = getApolloClient();
  if (!urlTree || !client) return undefined;
  const answer = await client
    .query({ query: FindSearchLocationV3Document, variables: { input: { urlTree } } })
    .catch(() => undefined);
  return answer?.data?.findSearchLocationV3 ?? undefined;
};
