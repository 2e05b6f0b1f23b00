import { type NavigationProp, StackActions, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { ROOT_ROUTE } from '@/navigation/routes';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { logger } from '@/services/logger/logger';
import {
  PAYMENTS_ROUTE,
  type PaymentSuccessRouteParams,
  type PetPaymentRouteParams,
} from '../paymentsRoutes';
import type { PetPaymentIntent, PetPaymentPayV2State, SetPayState } from './PetPaymentPayV2State';
import { payWithSheet } from './payWithSheet';

type Options = {
  state: PetPaymentPayV2State;
  setState: SetPayState;
  petPaymentIntentResult?: PetPaymentIntent;
};
type Navigation = Pick<NavigationProp<ReactNavigation.RootParamList>, 'isFocused' | 'getParent'>;

/** The money is taken, so nothing that happens here may look like a failed payment. */
const showSuccess = (navigation: Navigation, petPaymentId: string, params: PaymentSuccessRouteParams) => {
  // Somebody who has left finds the payment in the conversation.
  if (!navigation.isFocused()) return;
  try {
    // In place of the whole modal: nobody goes back to paying.
    navigation
      .getParent()
      ?.dispatch(
        StackActions.replace(ROOT_ROUTE.Payments, { screen: PAYMENTS_ROUTE.PaymentSuccessV2, params }),
      );
  } catch (error) {
    logger.recordError(error, `[PetPayment][PaymentSheet] Unexpected error for: ${petPaymentId}`);
    navigation.getParent()?.goBack();
  }
};

export const useInitiatePayment = ({ state, setState, petPaymentIntentResult }: Options) => {
  const { petPaymentId = '' } = useUnwrapParams<PetPaymentRouteParams>();
  const navigation = useNavigation();
  // A second press comes before the first one's state is drawn.
  const isOpen = useRef(false);

  return async () => {
    if (state.name !== 'ready-to-pay' || isOpen.current) return;
    isOpen.current = true;
    setState({ ...state, name: 'payment-in-progress' });
    const error = await payWithSheet(petPaymentId);
    if (error !== undefined) {
      isOpen.current = false;
      return setState({ ...state, name: 'payment-failed', error });
    }
    const { paymentIntentType, petPaymentAmount } = petPaymentIntentResult ?? {};
    showSuccess(navigation, petPaymentId, {
      paymentIntentType: paymentIntentType ?? undefined,
      petPaymentAmount: petPaymentAmount ?? undefined,
    });
  };
};
