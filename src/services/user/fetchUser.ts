import type { ApolloClient } from '@apollo/client';
import { watchRecord } from './recordChanges';
import { GetMinimalUserDocument, type MinimalUserFragment } from './user.generated';

/** The user of the held access token, as the server has it when the answer arrives. */
export const fetchUser = async (client: ApolloClient): Promise<MinimalUserFragment | undefined> => {
  const isLatest = watchRecord();
  const { data } = await client.query({
    query: GetMinimalUserDocument,
    fetchPolicy: 'network-only',
    // The answer to an earlier question may be older than the last change.
    context: { queryDeduplication: false },
  });
  return isLatest() ? (data?.me ?? undefined) : fetchUser(client);
};
