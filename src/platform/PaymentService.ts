export type PaymentSettings = { publishableKey: string; urlScheme: string; merchantIdentifier: string };
export type PaymentService = {
  /** Whether a link belongs to a payment, which then goes on. */
  handleURLCallback: (url: string) => Promise<boolean>;
  initStripe: (settings: PaymentSettings) => Promise<void>;
  resetPaymentSheetCustomer: () => Promise<void>;
};
