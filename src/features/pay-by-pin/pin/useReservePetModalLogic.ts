/*
 * Runs the PIN step: it keeps the typed PIN and the error text, and on Continue sends three
 * requests in a row. The PIN is verified, the payment is created, and the buyer's contact details
 * are read to choose between the checkout and the contact form. The order counts, because no
 * payment may be created for a PIN that failed. A failure in any of the three ends the run and
 * becomes the error text.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIsMounted } from '@/mobile-ui-library/useIsMounted';
import { useOneAtATime } from '@/mobile-ui-library/useOneAtATime';
import { useDismissModalScreen } from '@/navigation/useDismissModalScreen';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { getFailureText } from '@/services/graphql/getFailureText';
import { isCustomApolloError } from '@/services/graphql/serverErrors';
import { logger } from '@/services/logger/logger';
import { t } from '@/translations/i18n';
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
const WRONG_PIN = 'payByPin:pinModal.error.pin';

/** What the buyer reads. Failures that the server has no name for are recorded. */
const explain = (failure: unknown) => {
  if (!isCustomApolloError(failure)) {
    logger.recordError(failure, '[PayByPin][ReservePetModalSubmitError]');
  }
  return getFailureText(failure, 'common:unknownErrorMobile');
};

export const useReservePetModalLogic = () => {
  const client = useApolloClient();
  const dismiss = useDismissModalScreen();
  const isMounted = useIsMounted();
  const { navigateToCheckout, navigateToContactDetails } = usePayByPinNavigation();
  const { isPinRefused, ...pet } = useUnwrapParams<ReservePetParams>();
  const { sellerId = '', petId = '', listing, chatConversationId } = pet;
  const [verifyPin, { loading: isVerifying }] = useVerifyPaymentPinMutation();
  const [createPayment, { loading: isCreating }] = useCreatePayByPinPaymentMutation();
  const [pin, setPin] = useState('');
  // A buyer sent back with a refused PIN sees the message from the first render, until they type
  // again.
  const [errorMessage, setErrorMessage] = useState(isPinRefused ? t(WRONG_PIN) : '');
  const run = useOneAtATime();
  const isLoading = isVerifying || isCreating;

  const reportShown = useEffectEvent(() =>
    sendPayByPinPinScreenShownAmplitudeEvent({ listing, chatConversationId }),
  );
  // The empty list ties the event to mounting; later renders don't send it again.
  useEffect(() => reportShown(), []);

  const goOn = async () => {
    const { data: verified } = await verifyPin({ variables: { input: { sellerId, pin } } });
    // A false or empty answer counts as a wrong PIN and stops before a payment exists. A request
    // that throws skips this and is put into words by explain.
    if (!verified?.verifyPaymentPin) return setErrorMessage(t(WRONG_PIN));
    await createPayment({ variables: { input: { petId, pin } } });
    sendPayByPinPinSubmittedAmplitudeEvent({ listing, chatConversationId });
    // The cache is passed over, since details saved there earlier could be out of date and lead to
    // the wrong screen.
    const { data } = await client.query({
      query: GetMyContactInformationDocument,
      fetchPolicy: 'network-only',
    });
    // Whoever has closed the screen meanwhile has changed their mind.
    if (!isMounted()) return;
    const known = readContactInformation(data?.getMyContactInformation);
    const params = { sellerId, petId, pin, listing, chatConversationId };
    // Both must be known to skip the form. With an address but no phone number, the form opens
    // with hasAddress true and hasPhoneNumber false.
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
    // Each run creates a payment, and its last request leaves the button awake.
    handleContinue: () =>
      run(async () => {
        setErrorMessage('');
        await goOn().catch((failure) => setErrorMessage(explain(failure)));
      }),
    handleCancel: dismiss,
  };
};
