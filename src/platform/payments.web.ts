import { askPaymentProvider, openPaymentSheet } from './openPaymentSheet';
import type { PaymentService, PaymentSheetSettings } from './PaymentService';
import { noteSent } from './sentToServices';

let hasKey = false;
let prepared: PaymentSheetSettings | undefined;

export const payments: PaymentService = {
  handleURLCallback: async () => false,
  initStripe: async (settings) => {
    hasKey = Boolean(settings.publishableKey);
    noteSent('payments', 'initStripe', settings);
  },
  resetPaymentSheetCustomer: async () => noteSent('payments', 'resetPaymentSheetCustomer'),
  initPaymentSheet: async (settings) => {
    prepared = settings;
    return {};
  },
  presentPaymentSheet: async () => {
    if (!hasKey) throw new Error('Without a key the payment sheet ends the app on a phone.');
    if (!prepared) return { error: { code: 'Failed', message: 'No payment sheet has been initialised.' } };
    return openPaymentSheet(prepared);
  },
  retrievePaymentIntent: async (clientSecret) => {
    const { status, error } = await askPaymentProvider('look', clientSecret);
    return status ? { paymentIntent: { status } } : { error };
  },
};
