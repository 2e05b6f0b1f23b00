import { Config } from '@/config/Config';
import { payments } from '@/platform/payments';
import { ensureInitStripe, isStripeInitialised } from '@/services/payments/ensureInitStripe';
import { marketplace } from '@/sites';
import type { Bill, Till } from './Till';

/** There is one payment sheet in the app. Rejects without a key: the kit would end the app. */
export const preparePaymentSheet = async (
  { token }: Bill,
  { paymentType, wallets }: Pick<Till<Bill>, 'paymentType' | 'wallets'>,
) => {
  await ensureInitStripe(paymentType);
  if (!isStripeInitialised()) throw new Error('There is no key for payments');
  return payments.initPaymentSheet({
    merchantDisplayName: marketplace.name,
    paymentIntentClientSecret: token ?? '',
    allowsDelayedPaymentMethods: true,
    returnURL: `${Config.APP_URL_SCHEME}://stripe-redirect`,
    ...wallets,
  });
};
