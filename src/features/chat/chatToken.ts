import type { ApolloClient } from '@apollo/client';
import { GetStreamChatTokenDocument } from './chat.generated';

/** The chat's token for whoever is signed in: for messages, and for calls. */
export const askForChatToken = async (apollo: Pick<ApolloClient, 'query'>) => {
  const { data } = await apollo.query({
    query: GetStreamChatTokenDocument,
    variables: { input: {} },
    fetchPolicy: 'no-cache',
  });
  return data?.getAccessToken?.accessToken ?? undefined;
};
