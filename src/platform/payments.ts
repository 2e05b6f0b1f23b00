import { Platform } from 'react-native';
import type { PaymentService } from './PaymentService';

const loadKit = () => import('@stripe/stripe-react-native');

export const payments: PaymentService = {
  // Elsewhere the kit needs no help with its links, and isn't loaded for them.
  handleURLCallback: async (url) => Platform.OS === 'ios' && (await loadKit()).handleURLCallback(url),
  initStripe: async (settings) => (await loadKit()).initStripe(settings),
  resetPaymentSheetCustomer: async () => {
    await (await loadKit()).resetPaymentSheetCustomer();
  },
  initPaymentSheet: async (settings) => (await loadKit()).initPaymentSheet(settings),
  presentPaymentSheet: async () => (await loadKit()).presentPaymentSheet(),
  retrievePaymentIntent: async (clientSecret) => (await loadKit()).retrievePaymentIntent(clientSecret),
};
