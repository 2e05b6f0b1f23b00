import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIsMounted } from '@/mobile-ui-library/useIsMounted';
import { useDismissModalScreen } from '@/navigation/useDismissModalScreen';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { getGraphQLErrors, isCustomApolloError } from '@/services/graphql/errors';
import { getFailureKey } from '@/services/graphql/getFailureKey';
import { getTranslationKey } from '@/services/graphql/getTranslationKey';
import { logger } from '@/services/logger/logger';
import { t } from '@/translations/i18n';
import { serverErrorKey } from '@/translations/serverErrorKey';
import {
  GetMyContactInformationDocument,
  useCreatePayByPinPaymentMutation,
  useVerifyPaymentPinMutation,
} from '../payByPin.generated';
import {
  sendPayByPinPinScreenShownAmplitudeEvent,
  sendPayByPinPinSubmittedAmplitudeEvent,
} from '../payByPinEvents';
import type { ReservePetParams } from '../payByPinRoutes';
import { usePayByPinNavigation } from '../usePayByPinNavigation';
import { readContactInformation } from './readContactInformation';

export const PIN_LENGTH = 4;

/** What the buyer reads. Failures that the server has no name for are recorded. */
const explain = (failure: unknown) => {
  const [first] = isCustomApolloError(failure) ? getGraphQLErrors(failure) : [];
  if (first) return t(serverErrorKey(getTranslationKey(first)));
  logger.recordError(failure, '[PayByPin][ReservePetModalSubmitError]');
  return t(getFailureKey(failure, 'common:unknownErrorMobile'));
};

export const useReservePetModalLogic = () => {
  const client = useApolloClient();
  const dismiss = useDismissModalScreen();
  const isMounted = useIsMounted();
  const { navigateToCheckout, navigateToContactDetails } = usePayByPinNavigation();
  const { sellerId = '', petId = '', listing, chatConversationId } = useUnwrapParams<ReservePetParams>();
  const [verifyPin, { loading: isVerifying }] = useVerifyPaymentPinMutation();
  const [createPayment, { loading: isCreating }] = useCreatePayByPinPaymentMutation();
  const [pin, setPin] = useState('');
  const [errorMessage, setErrorMessage] = useState('');
  const isRunning = useRef(false);
  const isLoading = isVerifying || isCreating;

  const reportShown = useEffectEvent(() =>
    sendPayByPinPinScreenShownAmplitudeEvent({ listing, chatConversationId }),
  );
  useEffect(() => reportShown(), []);

  const goOn = async () => {
    const { data: verified } = await verifyPin({ variables: { input: { sellerId, pin } } });
    if (!verified?.verifyPaymentPin) return setErrorMessage(t('payByPin:pinModal.error.pin'));
    await createPayment({ variables: { input: { petId, pin } } });
    sendPayByPinPinSubmittedAmplitudeEvent({ listing, chatConversationId });
    const { data } = await client.query({
      query: GetMyContactInformationDocument,
      fetchPolicy: 'network-only',
    });
    // Whoever has closed the screen meanwhile has changed their mind.
    if (!isMounted()) return;
    const known = readContactInformation(data?.getMyContactInformation);
    const params = { sellerId, petId, pin, listing, chatConversationId };
    if (known.hasAddress && known.hasPhoneNumber) navigateToCheckout(params);
    else navigateToContactDetails({ ...params, ...known });
  };

  return {
    pin,
    setPin: (text: string) => {
      setPin(text);
      setErrorMessage('');
    },
    isLoading,
    errorMessage,
    isInfoTextVisible: errorMessage === '',
    isContinueDisabled: pin.length < PIN_LENGTH || isLoading,
    handleContinue: async () => {
      // Each run creates a payment, and its last request leaves the button awake.
      if (isRunning.current) return;
      isRunning.current = true;
      setErrorMessage('');
      await goOn().catch((failure) => setErrorMessage(explain(failure)));
      isRunning.current = false;
    },
    handleCancel: dismiss,
  };
};
