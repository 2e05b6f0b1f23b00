import { startApolloClient } from '@/services/graphql/startApolloClient';
import { MobileAuthTokenStorage } from '@/services/session/MobileAuthTokenStorage';
import { restoreSessionAtStart } from '@/services/session/sessionRestored';
import { askForChatToken } from '../chatToken';

/** The chat's token for whoever is signed in. A run that a call has started restores the session for it. */
export const fetchStreamToken = async (): Promise<string | undefined> => {
  try {
    const client = await startApolloClient();
    await restoreSessionAtStart();
    if (!MobileAuthTokenStorage.getInstance().getAuthToken()) return undefined;
    return await askForChatToken(client);
  } catch {
    // The call's notification is taken back.
    return undefined;
  }
};
