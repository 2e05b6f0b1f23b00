export type PaymentSettings = { publishableKey: string; urlScheme: string; merchantIdentifier: string };
export type PaymentService = {
  initStripe: (settings: PaymentSettings) => Promise<void>;
  resetPaymentSheetCustomer: () => Promise<void>;
};
