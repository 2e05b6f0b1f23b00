import { execute, type OperationVariables, type TypedDocumentNode } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { lastValueFrom } from 'rxjs';
import { getApolloClient } from './apolloClient';

/**
 * Sends a query the same way as the client does, without its bookkeeping: that costs more than the request itself, and
 * pays only for answers that its cache keeps.
 */
export const askServer = async <TData, TVariables extends OperationVariables>(
  query: TypedDocumentNode<TData, TVariables>,
  variables: TVariables,
) => {
  const client = getApolloClient();
  if (!client) return undefined;
  // With type names, as the client's own answers have them: a card is compared with the page of its advert.
  const request = { query: client.cache.transformDocument(query), variables };
  const result = await lastValueFrom(execute(client.link, request, { client }));
  if (result.errors?.length) throw new CombinedGraphQLErrors(result);
  return result.data as TData;
};
