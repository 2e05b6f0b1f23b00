import {
  formatCents,
  getItemsDueNow,
  makePaymentDetails,
  type PaymentDetailsV2,
} from '@/features/payments/paymentRows';
import { PetPaymentPaymentType } from '@/shared-common/schema.generated';
import { t } from '@/translations/i18n';
import type { PayByPinIntent } from './fetchPayByPinIntent';

/** Where there is a tax, it is told apart and the sum is that of the rows. */
export const transformPayByPinIntentToPaymentDetails = (
  { paymentItems, amount }: PayByPinIntent,
  type: PetPaymentPaymentType,
): PaymentDetailsV2 => {
  const subtotal = getItemsDueNow(paymentItems).reduce((sum, item) => sum + (item.amount ?? 0), 0);
  const taxAmount = amount?.taxAmount ?? 0;
  const details = makePaymentDetails({
    items: paymentItems,
    total: taxAmount > 0 ? subtotal + taxAmount : (amount?.total ?? 0),
    isDeposit: type === PetPaymentPaymentType.DepositFirst,
  });
  if (taxAmount <= 0) return details;
  return {
    ...details,
    tax: {
      subtotalTitle: t('payByPin:checkout.subtotal'),
      subtotalAmount: formatCents(subtotal),
      taxTitle: t('payByPin:checkout.tax'),
      taxAmount: formatCents(taxAmount),
    },
  };
};
