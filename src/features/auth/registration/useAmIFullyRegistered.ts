import { useApolloClient } from '@apollo/client/react';
import { pause } from '@/platform/pause';
import type { AuthToken } from '@/services/session/MobileAuthTokenStorage';
import { AmIFullyRegisteredDocument } from '../auth.generated';
import type { Holds } from '../session/useSignInAttempt';

const POLL_INTERVAL = 5000;

/** Returns what waits until the API knows a new account, whose tokens work only then, or nobody waits any more. */
export const useAmIFullyRegistered = () => {
  const client = useApolloClient();
  return async ({ token }: AuthToken, holds: Holds) => {
    const isKnown = () =>
      client
        .query({
          query: AmIFullyRegisteredDocument,
          fetchPolicy: 'network-only',
          context: { headers: { authorization: token } },
        })
        .then(
          ({ data }) => Boolean(data?.me?.id),
          () => false,
        );
    while (holds() && !(await isKnown())) await pause(POLL_INTERVAL);
  };
};
