import type { ApolloClient } from '@apollo/client';
import { GetMinimalUserDocument } from './user.generated';

/** The user of the held access token, fresh from the server. */
export const fetchUser = async (client: ApolloClient) => {
  const { data } = await client.query({ query: GetMinimalUserDocument, fetchPolicy: 'network-only' });
  return data?.me ?? undefined;
};
