import { useApolloClient } from '@apollo/client/react';
import { useOnFocus } from '@/navigation/useOnFocus';
import { GetMyIdVerificationDocument } from '@/services/analytics/analytics.generated';
import { logger } from '@/services/logger/logger';
import { getPerson } from '@/services/session/person';
import { watchSession } from '@/services/session/watchSession';
import { ClientVerificationEvents } from '@/shared-common/schema.generated';
import { useUpdateVerificationStateByUserMutation } from './idVerification.generated';
import { areUnheard, findPhotos, forgetPhotos } from './unheardPhotos';

/** Reports photos that were handed in before the app ended or lost its connection, instead of asking for them again. */
export const useUnheardPhotos = (isCheckRunning: () => boolean) => {
  const client = useApolloClient();
  const [update, { loading }] = useUpdateVerificationStateByUserMutation();

  const askStatus = async () => {
    const { data } = await client.query({ query: GetMyIdVerificationDocument, fetchPolicy: 'network-only' });
    return data?.getMyIdVerification;
  };
  const report = async () => {
    const isCurrentSession = watchSession();
    if (isCheckRunning()) return;
    const handedInAt = await findPhotos(getPerson().id);
    if (!handedInAt) return;
    const identity = await askStatus();
    // One that has begun meanwhile has no photos yet.
    if (!isCurrentSession() || isCheckRunning()) return;
    if (areUnheard(handedInAt, identity)) {
      await update({ variables: { input: ClientVerificationEvents.SubmitUserData } });
      if (isCurrentSession()) await askStatus();
    }
    await forgetPhotos();
  };
  useOnFocus(() => {
    report().catch((error) => logger.recordError(error, 'IdentityPhotosReportError'));
  });
  return { isReporting: loading };
};
