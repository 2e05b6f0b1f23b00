import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useDismissModalScreen } from '@/navigation/useDismissModalScreen';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { getFailureKey } from '@/services/graphql/getFailureKey';
import { logger } from '@/services/logger/logger';
import { t } from '@/translations/i18n';
import { useCreatePetPaymentIntentV2Mutation } from '../payments.generated';
import type { PetPaymentRouteParams } from '../paymentsRoutes';
import { fetchIntent } from './fetchIntent';
import { getPaymentDropdownPaymentType } from './getPaymentDropdownPaymentType';
import { isPaidMeanwhile } from './isPaidMeanwhile';
import type { PetPaymentIntent, PetPaymentPayV2State, SetPayState } from './PetPaymentPayV2State';
import { transformPetPaymentIntentToPaymentDetailsV2 } from './transformPetPaymentIntentToPaymentDetailsV2';

/** Each call asks for a new payment intent. */
export const useFetchPaymentIntent = (state: PetPaymentPayV2State, setState: SetPayState) => {
  const { petPaymentId = '' } = useUnwrapParams<PetPaymentRouteParams>();
  const navigation = useNavigation();
  const dismiss = useDismissModalScreen();
  const { graphqlErrorNotification, successNotification } = useNotification();
  const [createIntent] = useCreatePetPaymentIntentV2Mutation({ onError: graphqlErrorNotification });
  const [petPaymentIntentResult, setPetPaymentIntentResult] = useState<PetPaymentIntent>();
  const hasGooglePay = useFeatureFlag(FeatureFlags.GooglePayEnabled);
  const hasApplePay = useFeatureFlag(FeatureFlags.ApplePayEnabled);
  // A second press comes before the first one's state is drawn.
  const isRunning = useRef(false);

  const fetchPaymentIntent = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    setState({ ...state, name: 'fetching-intent' });
    const paymentType = state.paymentDropdownPaymentType;
    const { intent, failure, errorName } = await fetchIntent(
      createIntent,
      { petPaymentId, paymentType },
      { hasGooglePay, hasApplePay },
    );
    isRunning.current = false;
    if (!intent) logger.recordError(failure, errorName);
    if (isPaidMeanwhile({ last: petPaymentIntentResult, intent, failure }) && navigation.isFocused()) {
      if (intent) successNotification('server:petPaymentIntent.completedPaymentExists');
      // The conversation tells how the payment stands.
      return dismiss();
    }
    if (!intent) {
      const error = t(getFailureKey(failure, 'common:unknownErrorMobile'));
      setState({ ...state, name: 'fetch-intent-failed', error });
      return;
    }
    setPetPaymentIntentResult(intent);
    setState({
      name: 'ready-to-pay',
      paymentDetails: transformPetPaymentIntentToPaymentDetailsV2(intent),
      paymentDropdownPaymentType: paymentType ?? getPaymentDropdownPaymentType(intent),
    });
  };

  return { fetchPaymentIntent, petPaymentIntentResult };
};
