/*
 * Gives the screens typed functions that swap the current step for another.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import {
  type CheckoutParams,
  type CheckoutSuccessParams,
  type ContactDetailsParams,
  PAY_BY_PIN_ROUTE,
  type ReservePetParams,
} from './payByPinRoutes';

/** The steps. None of them leaves a way back to the one before. */
export const usePayByPinNavigation = () => {
  const navigation = useNavigation();
  // The type argument says which params a route takes. It holds callers to them, but nothing
  // checks that route and type belong together, so a new step needs both chosen with care.
  const replaceWith =
    <TParams extends object>(route: string) =>
    (params: TParams) =>
      navigation.dispatch(StackActions.replace(route, params));
  return {
    navigateToPin: replaceWith<ReservePetParams>(PAY_BY_PIN_ROUTE.ReservePetModal),
    navigateToCheckout: replaceWith<CheckoutParams>(PAY_BY_PIN_ROUTE.PayByPinCheckout),
    navigateToContactDetails: replaceWith<ContactDetailsParams>(PAY_BY_PIN_ROUTE.PayByPinContactDetails),
    navigateToCheckoutSuccess: replaceWith<CheckoutSuccessParams>(PAY_BY_PIN_ROUTE.PayByPinCheckoutSuccess),
  };
};
