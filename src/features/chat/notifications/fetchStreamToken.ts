import { startApolloClient } from '@/services/graphql/startApolloClient';
import { MobileAuthTokenStorage } from '@/services/session/MobileAuthTokenStorage';
import { sessionRestored } from '@/services/session/sessionRestored';
import { GetStreamChatTokenDocument } from '../chat.generated';

/** The chat's token for whoever is signed in. Every run restores its session, also one that a push has started. */
export const fetchStreamToken = async (): Promise<string | undefined> => {
  await sessionRestored;
  if (!MobileAuthTokenStorage.getInstance().getAuthToken()) return undefined;
  try {
    const client = await startApolloClient();
    const { data } = await client.query({
      query: GetStreamChatTokenDocument,
      variables: { input: {} },
      fetchPolicy: 'no-cache',
    });
    return data?.getAccessToken?.accessToken ?? undefined;
  } catch {
    // The call's notification is taken back.
    return undefined;
  }
};
