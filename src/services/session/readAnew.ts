import type { ApolloClient, TypedDocumentNode } from '@apollo/client';
import { SessionEndedError } from './sessionErrors';
import { watchSession } from './watchSession';

/** What the server has of the signed-in person now. An answer that comes after their session is another's business. */
export const readAnew = async <TData>(
  client: ApolloClient,
  query: TypedDocumentNode<TData, Record<string, never>>,
) => {
  const isCurrent = watchSession();
  const { data } = await client.query({ query, fetchPolicy: 'network-only' });
  if (!isCurrent()) throw new SessionEndedError();
  return data;
};
