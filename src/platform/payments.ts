import type { PaymentService } from './PaymentService';

const loadKit = () => import('@stripe/stripe-react-native');

export const payments: PaymentService = {
  initStripe: async (settings) => (await loadKit()).initStripe(settings),
  resetPaymentSheetCustomer: async () => {
    await (await loadKit()).resetPaymentSheetCustomer();
  },
};
