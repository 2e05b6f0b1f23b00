import { amplitude } from '@/services/analytics/amplitude';
import { PetPaymentIntentType } from '@/shared-common/schema.generated';
import { transformPriceFromCents } from '@/shared-frontend/format/transformPriceFromCents';
import { convertAnalyticsPriceToEur } from '@/shared-frontend/tracking/convertAnalyticsPriceToEur';
import { marketplace } from '@/sites';
import type { PetPaymentAmount } from '../paymentsRoutes';

const getPaymentType = (intentType?: PetPaymentIntentType, amount?: PetPaymentAmount) => {
  if (intentType === PetPaymentIntentType.Deposit) return 'Deposit first';
  return amount?.deposit === 0 ? 'Full payment with no deposit' : 'Full payment';
};

/** The fee is the revenue. It is told once: a deposit's event has it, that of the balance has none. */
export const logAmplitudeEvent = (intentType?: PetPaymentIntentType, amount?: PetPaymentAmount) => {
  const payment = {
    'Payment Processing State': 'Completed',
    'Payment Provider': 'Stripe',
    'Payment Currency': marketplace.currency.code,
  } as const;
  if (intentType === PetPaymentIntentType.Balance) return amplitude.petPaymentBalanceSuccessSeen(payment);
  const fee = transformPriceFromCents(amount?.fee);
  amplitude.petPaymentSuccessSeen({
    ...payment,
    'Is Revenue Event': true,
    'OSTRELL Revenue EUR': convertAnalyticsPriceToEur(marketplace, fee),
    'OSTRELL Revenue Local Currency': fee,
    'Pet Payment Type': getPaymentType(intentType, amount),
  });
};
