import { keepInOutbox } from './outbox';
import type { PaymentService } from './PaymentService';

export const payments: PaymentService = {
  handleURLCallback: async () => false,
  initStripe: async (settings) => keepInOutbox('payments', 'initStripe', settings),
  resetPaymentSheetCustomer: async () => keepInOutbox('payments', 'resetPaymentSheetCustomer'),
};
