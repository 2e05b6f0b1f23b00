import type { ApolloClient } from '@apollo/client';
import { Config } from '@/config/Config';
import type { CallAccess, CallUser } from '@/platform/Call';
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

export const makeCallAccess = (user: CallUser, token: string): CallAccess => ({
  apiKey: Config.STREAM_CHAT_API_KEY,
  address: Config.STREAM_CHAT_URL,
  user,
  token,
});
