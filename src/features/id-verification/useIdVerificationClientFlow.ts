import type { NotificationOptions } from '@/mobile-ui-library/toast/useNotification';
import { ClientVerificationEvents } from '@/shared-common/schema.generated';
import {
  useCreateOptionalUserVerificationProcessMutation,
  useStartVerificationByUserMutation,
  useUpdateVerificationStateByUserMutation,
} from './idVerification.generated';

type Options = {
  /** Tells only whether somebody is signed in. */
  clientToken?: string;
  notification: {
    errorNotification: (key: string, options?: NotificationOptions) => void;
    graphqlErrorNotification: (failure: unknown) => void;
  };
  translationOptions: NotificationOptions;
};

const INVALID_TOKEN = 'Token is invalid.';

/** What the marketplace has to hear of an identity check. */
export const useIdVerificationClientFlow = ({ clientToken, notification, translationOptions }: Options) => {
  const { errorNotification, graphqlErrorNotification } = notification;
  const [create] = useCreateOptionalUserVerificationProcessMutation();
  const [start, starting] = useStartVerificationByUserMutation();
  const [update, updating] = useUpdateVerificationStateByUserMutation();

  const tell = (failure: unknown) => {
    const isRefused = failure instanceof Error && failure.message === INVALID_TOKEN;
    if (isRefused) errorNotification('idVerification:errors.tokenIsInvalid', translationOptions);
    else graphqlErrorNotification(failure);
  };
  const rejectAloud = (failure: unknown) => {
    graphqlErrorNotification(failure);
    throw failure;
  };

  return {
    loading: starting.loading || updating.loading,
    error: starting.error ?? updating.error,
    createVerificationProcess: () => create().catch(rejectAloud),
    /** Gives the token for the check. A failure has been shown when there is none. */
    startVerification: async () => {
      if (!clientToken) {
        errorNotification('idVerification:errors.tokenMissing', translationOptions);
        return undefined;
      }
      const answer = await start().catch(tell);
      return answer?.data?.startVerificationByUser?.token ?? undefined;
    },
    updateVerificationState: () =>
      update({ variables: { input: ClientVerificationEvents.SubmitUserData } }).catch(rejectAloud),
  };
};
