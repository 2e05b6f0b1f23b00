import { askUnansweredAgain } from '@/features/listings/searchAnswers';
import { getApolloClient } from '@/services/graphql/apolloClient';
import { isConnectionLost } from '@/services/network/isConnectionLost';
import { onReturn } from '@/services/network/onReturn';
import { getPerson } from '@/services/session/person';
import { restoreSession } from '@/services/session/restoreSession';

/** The open pages whose query got no answer from the server ask again. */
const reloadUnanswered = () => {
  for (const query of getApolloClient()?.getObservableQueries() ?? []) {
    const { error } = query.getCurrentResult();
    if (isConnectionLost(error)) query.refetch().catch(() => undefined);
  }
};

/** A moment without a network ends by itself: the stored session and the open pages are tried once more. */
export const tryAgainOnReturn = () =>
  onReturn(async () => {
    const { id } = getPerson();
    await restoreSession({ isShown: false });
    // For whoever has just been signed in all pages load anew.
    if (getPerson().id !== id) return;
    reloadUnanswered();
    askUnansweredAgain();
  });
