import { amplitude } from '@/services/analytics/amplitude';
import { getApolloClient } from '@/services/graphql/apolloClient';
import { logger } from '@/services/logger/logger';
import { getPerson, onPersonChange } from '@/services/session/person';

/** Tells the records at once who uses the app, and loads the open pages anew for whoever has signed in. */
export const followPerson = () =>
  onPersonChange(() => {
    const { id = '' } = getPerson();
    logger.setUser(id);
    amplitude.identifyUser(id);
    // A moment later: the pages of somebody else are gone by then. Each page tells of its own failure.
    if (id)
      setTimeout(() =>
        getApolloClient()
          ?.refetchObservableQueries()
          .catch(() => undefined),
      );
  });
