import { Config } from '@/config/Config';
import { payments } from '@/platform/payments';
import { marketplace } from '@/sites/index';

export type PaymentType = 'pet-payments' | 'pay-by-pin';

let current: PaymentType | undefined;
let running: { type: PaymentType; end: Promise<void> } | undefined;

const isPaymentTypeOffered = (type: PaymentType) =>
  marketplace.petPayments.isEnabled || (type === 'pay-by-pin' && marketplace.payByPin?.isEnabled === true);

const getKey = (type: PaymentType) => {
  const petPaymentsKey = Config.STRIPE_PUBLISHABLE_KEY_PET_PAYMENTS;
  if (type === 'pet-payments') return petPaymentsKey;
  const isFirst = !current && !running;
  return Config.STRIPE_PUBLISHABLE_KEY_PAY_BY_PIN || (isFirst ? petPaymentsKey : '');
};

const initialise = async (type: PaymentType, publishableKey: string, previous?: Promise<void>) => {
  // Overlapping runs could leave the other type's key in use.
  await previous?.catch(() => {});
  await payments.initStripe({
    publishableKey,
    urlScheme: Config.APP_URL_SCHEME,
    merchantIdentifier: Config.APPLE_PAY_MERCHANT_ID,
  });
  current = type;
};

/** Without a key the kit was never started, and its payment sheet would end the app. */
export const isStripeInitialised = () => current !== undefined;

/** Makes the payment kit ready for a type of payment. Rejects when the kit can't be initialised. */
export const ensureInitStripe = async (type: PaymentType): Promise<void> => {
  if (!isPaymentTypeOffered(type) || (current === type && !running)) return;
  const key = getKey(type);
  if (!key) {
    console.warn(`Stripe key not configured for payment type: ${type}`);
    return running?.end;
  }
  if (running?.type === type) return running.end;

  const run = { type, end: initialise(type, key, running?.end) };
  running = run;
  try {
    await run.end;
  } finally {
    if (running === run) running = undefined;
  }
};
