import { PAYMENTS_ROUTE, type PaymentSuccessRouteParams, type PetPaymentRouteParams } from './paymentsRoutes';

/** A buyer's way through a payment: the terms, the money, the thanks. Each is a target within `ROOT_ROUTE.Payments`. */
export const paymentSteps = {
  /** Who pays the balance has accepted the terms with the deposit. */
  begin: (params: PetPaymentRouteParams) => ({
    screen: params.isBalanceDue ? PAYMENTS_ROUTE.PayV2 : PAYMENTS_ROUTE.PaymentTermsV2,
    params,
  }),
  afterTerms: (params: PetPaymentRouteParams) => ({ screen: PAYMENTS_ROUTE.PayV2, params }),
  afterPayment: (params: PaymentSuccessRouteParams) => ({ screen: PAYMENTS_ROUTE.PaymentSuccessV2, params }),
};
