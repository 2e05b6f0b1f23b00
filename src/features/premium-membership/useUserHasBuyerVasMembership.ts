import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useContext } from 'react';
import { appState } from '@/platform/appState';
import { UserStateContext } from '@/services/user/userContexts';
import { UserHasBuyerVasMembershipDocument } from './buyerVas.generated';
import { SessionStore } from './SessionStore';
import { useSessionStore } from './useSessionStore';

/** By user. The membership is bought in the browser: whoever comes back from there is asked for anew. */
const memberships = new SessionStore<string, boolean>();
appState.onChange((state) => {
  if (state === 'active') memberships.reset();
});

const fetchMembership = async (client: ApolloClient, userId: string) => {
  const { data } = await client.query({
    query: UserHasBuyerVasMembershipDocument,
    variables: { userId },
    fetchPolicy: 'no-cache',
  });
  return data?.hasBuyerVasMembership === true;
};

/** Gives an action that tells whether the person has the premium membership. */
export const useUserHasBuyerVasMembership = () => {
  const client = useApolloClient();
  const userId = useContext(UserStateContext).user?.id ?? '';
  const [held, keep, isHeld] = useSessionStore(memberships, userId);
  return {
    checkUserHasBuyerVasMembership: async (): Promise<boolean> => {
      if (!userId) return false;
      if (isHeld) return held === true;
      try {
        const isMember = await fetchMembership(client, userId);
        keep(isMember);
        return isMember;
      } catch {
        // Nobody is kept from writing by a failure of ours.
        return true;
      }
    },
  };
};
