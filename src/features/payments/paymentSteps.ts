import { PAYMENTS_ROUTE, type PaymentSuccessRouteParams, type PetPaymentRouteParams } from './paymentsRoutes';

/**
 * A buyer's way through a payment, in this order. Each is a target within `ROOT_ROUTE.Payments`. Who has accepted the
 * terms with the deposit pays the balance at once.
 */
export const paymentSteps = {
  readTerms: (params: PetPaymentRouteParams) => ({ screen: PAYMENTS_ROUTE.PaymentTermsV2, params }),
  pay: (params: PetPaymentRouteParams) => ({ screen: PAYMENTS_ROUTE.PayV2, params }),
  thank: (params: PaymentSuccessRouteParams) => ({ screen: PAYMENTS_ROUTE.PaymentSuccessV2, params }),
};
