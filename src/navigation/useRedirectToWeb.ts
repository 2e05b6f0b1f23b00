import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';
import { useApolloClient } from '@apollo/client/react';
import { useLoaderOverlay } from '@/mobile-ui-library/loader/useLoaderOverlay';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useOneAtATime } from '@/mobile-ui-library/useOneAtATime';
import { amplitude } from '@/services/analytics/amplitude';
import { attempt } from '@/services/graphql/attempts';
import { isCutOff } from '@/services/graphql/isCutOff';
import { logger } from '@/services/logger/logger';
import { isConnectionLost } from '@/services/network/isConnectionLost';
import { inTime } from '@/services/network/requestTimeLimit';
import { routing } from '@/sites';
import { GenerateRedirectTokenDocument } from './navigation.generated';
import { openRouteOnWeb } from './openRouteOnWeb';

const OVERLAY_DELAY = 200;

const messageOf = (failure: unknown) =>
  failure instanceof Error ? failure.message : JSON.stringify(failure);

type Options = { redirectUrl: string; name: string };

/** Opens a page of the site in the browser, with the user signed in there too. The action never fails. */
export const useRedirectToWeb = ({ redirectUrl, name }: Options) => {
  const run = useOneAtATime();
  // Every heart can lead to the sign-in and from there to the site: a mutation hook would weigh on each card.
  const client = useApolloClient();
  const { showOverlay, hideOverlay } = useLoaderOverlay();
  const { errorNotification, graphqlErrorNotification } = useNotification();

  const open = async () => {
    const request = { mutation: GenerateRedirectTokenDocument, variables: { redirectUrl } };
    const { data } = await attempt(request.mutation, () => inTime(client.mutate(request)));
    const token = data?.generateRedirectToken?.token;
    if (!token) throw new Error('No token returned');
    await openRouteOnWeb(routing.redirect({ token }), `RedirectToWebError-${name}`);
  };

  const report = (failure: unknown) => {
    if (isCutOff(failure)) return;
    const message = messageOf(failure);
    if (CombinedGraphQLErrors.is(failure) || ServerError.is(failure) || isConnectionLost(failure))
      graphqlErrorNotification(failure);
    else errorNotification(message);
    amplitude.trackEvent('RN Redirect to Web Error', { name, message });
    logger.recordError(failure, `useRedirectToWeb on ${redirectUrl}`);
  };

  return () =>
    run(async () => {
      amplitude.trackEvent('RN Redirect to Web', { name });
      const timer = setTimeout(showOverlay, OVERLAY_DELAY);
      await open().catch(report);
      clearTimeout(timer);
      hideOverlay();
    });
};
