import { useState } from 'react';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useIsInSight } from '@/navigation/useIsInSight';
import { startIdentityCheck } from '@/platform/identityCheck';
import { logger } from '@/services/logger/logger';
import { MobileAuthTokenStorage } from '@/services/session/MobileAuthTokenStorage';
import { getPerson } from '@/services/session/person';
import { watchSession } from '@/services/session/watchSession';
import { externalLinks } from '@/sites';
import { getAccessTokenDays } from './getAccessTokenDays';
import { CreateOptionalUserVerificationProcessDocument } from './idVerification.generated';
import { forgetPhotos, noteCheck, notePhotos } from './unheardPhotos';
import { useIdVerificationClientFlow } from './useIdVerificationClientFlow';
import { useUnheardPhotos } from './useUnheardPhotos';

type Options = {
  getMyIdVerificationStatus?: () => Promise<unknown>;
  /** The person has handed in everything. */
  onSuccess?: () => void;
};

const describe = (failure: unknown) => {
  const { code, message } = (failure ?? {}) as { code?: unknown; message?: unknown }; // the kit's, or an error
  return `OnfidoSDK: Error: ${code}, ${message}`;
};

/** The app's only run: who has started it, and whether the provider's screens are open. */
let current: { starter: object; isOpen: boolean } | undefined;

/** Takes a person through the check of their identity: the marketplace first, then the provider's own screens. */
export const useIdVerification = ({ getMyIdVerificationStatus, onSuccess }: Options) => {
  const { errorNotification, graphqlErrorNotification } = useNotification();
  const isInSight = useIsInSight();
  const [starter] = useState(() => ({}));
  const { isReporting } = useUnheardPhotos(() => Boolean(current));
  const { loading, createVerificationProcess, startVerification, updateVerificationState } =
    useIdVerificationClientFlow({
      clientToken: MobileAuthTokenStorage.getInstance().getAuthToken()?.token,
      notification: { errorNotification, graphqlErrorNotification },
      translationOptions: {
        i18nVariables: {
          days: getAccessTokenDays(),
          supportEmail: externalLinks.supportEmail ?? externalLinks.support,
        },
        timeToLive: 0,
        // It outlives this screen, and with it the button that would take it away.
        operation: CreateOptionalUserVerificationProcessDocument,
      },
    });

  const check = async (sdkToken: string, isCurrentSession: () => boolean) => {
    const { id } = getPerson();
    await noteCheck(id);
    await startIdentityCheck({ sdkToken });
    const noted = notePhotos(id);
    if (!isCurrentSession()) return;
    if (isInSight()) onSuccess?.();
    await noted;
    // Without an answer the report may have arrived all the same: the status tells.
    await updateVerificationState().finally(() => isCurrentSession() && getMyIdVerificationStatus?.());
    await forgetPhotos();
  };

  const begin = async () => {
    try {
      await createVerificationProcess();
    } catch {
      return undefined; // told already
    }
    const token = await startVerification();
    if (!token) {
      const error = new Error("OnfidoSDK: Something went wrong and there's no token!");
      logger.recordError(error, 'OnfidoSDKMissingToken');
    }
    return token;
  };

  return {
    loading: loading || isReporting,
    /** Settles once the provider's screens are open, or when there is no way to them. */
    runIDVerification: async () => {
      if (current?.isOpen || current?.starter === starter) return;
      // A run that another screen has begun and that still waits gives way to this one.
      const run = { starter, isOpen: false };
      current = run;
      const isCurrentSession = watchSession();
      const token = await begin();
      if (current !== run) return;
      if (!token || !isCurrentSession() || !isInSight()) {
        current = undefined;
        return;
      }
      run.isOpen = true;
      check(token, isCurrentSession)
        .catch((failure) => logger.recordError(new Error(describe(failure)), 'OnfidoSDKStartError'))
        .finally(() => {
          current = undefined;
        });
    },
  };
};
