import { Config } from '@/config/Config';
import { payments } from '@/platform/payments';
import { ensureInitStripe, isStripeInitialised } from '@/services/payments/ensureInitStripe';
import type { PetPaymentPaymentType } from '@/shared-common/schema.generated';
import { marketplace } from '@/sites';
import type { Bill, Till } from './Till';

const preparePaymentSheet = async (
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

/** A new bill with the payment sheet ready for it, or what went wrong. Never throws. */
export const fetchBill = async <TBill extends Bill>(
  till: Till<TBill>,
  chosen?: PetPaymentPaymentType,
): Promise<{ bill?: TBill; failure?: unknown }> => {
  try {
    const bill = await till.createBill(chosen);
    const { error } = await preparePaymentSheet(bill, till);
    if (!error) return { bill };
    till.recordError(error, 'initPaymentSheet');
    return { failure: error };
  } catch (failure) {
    till.recordError(failure, 'intent');
    return { failure };
  }
};
