export type PaymentSettings = { publishableKey: string; urlScheme: string; merchantIdentifier: string };

export type PaymentSheetSettings = {
  merchantDisplayName: string;
  paymentIntentClientSecret: string;
  allowsDelayedPaymentMethods: boolean;
  returnURL: string;
  googlePay?: { merchantCountryCode: string; testEnv: boolean };
  applePay?: { merchantCountryCode: string };
};

/** `code` is "Canceled" when the person closed the sheet. `type` is there when the provider has answered. */
export type PaymentSheetError = { code: string; message: string; type?: string };
type Outcome = { error?: PaymentSheetError };

export type PaymentService = {
  /** Whether a link belongs to a payment, which then goes on. */
  handleURLCallback: (url: string) => Promise<boolean>;
  initStripe: (settings: PaymentSettings) => Promise<void>;
  resetPaymentSheetCustomer: () => Promise<void>;
  initPaymentSheet: (settings: PaymentSheetSettings) => Promise<Outcome>;
  /** Takes the payment of the latest `initPaymentSheet`. Without an error, the money is paid. Ends the app without a key. */
  presentPaymentSheet: () => Promise<Outcome>;
  /** How a payment stands, whatever became of its sheet. */
  retrievePaymentIntent: (clientSecret: string) => Promise<Outcome & { paymentIntent?: { status: string } }>;
};
