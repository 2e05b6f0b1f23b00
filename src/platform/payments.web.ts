import { askPaymentProvider, openPaymentSheet } from './openPaymentSheet';
import { keepInOutbox } from './outbox';
import type { PaymentService, PaymentSheetSettings } from './PaymentService';

let prepared: PaymentSheetSettings | undefined;

export const payments: PaymentService = {
  handleURLCallback: async () => false,
  initStripe: async (settings) => keepInOutbox('payments', 'initStripe', settings),
  resetPaymentSheetCustomer: async () => keepInOutbox('payments', 'resetPaymentSheetCustomer'),
  initPaymentSheet: async (settings) => {
    prepared = settings;
    const { error } = await askPaymentProvider('look', settings.paymentIntentClientSecret);
    return { error };
  },
  presentPaymentSheet: async () => {
    if (!prepared) return { error: { code: 'Failed', message: 'No payment sheet has been initialised.' } };
    return openPaymentSheet(prepared);
  },
};
