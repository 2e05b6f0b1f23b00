import {
  formatCents,
  getItemsDueNow,
  makePaymentDetails,
  type PaymentDetailsV2,
} from '@/features/payments/dueNowAndLater';
import { NAMELESS_PET } from '@/shared-common/namelessPet';
import { PetPaymentPaymentType } from '@/shared-common/schema.generated';
import { t } from '@/translations/i18n';
import type { PayByPinIntent } from './fetchPayByPinIntent';

/**
 * Where there is a tax, it is told apart and the sum is that of the rows. The pet is named: a PIN pays for one, also in
 * a conversation about several.
 */
export const transformPayByPinIntentToPaymentDetails = (
  { paymentItems, amount, petName }: PayByPinIntent,
  type: PetPaymentPaymentType,
): PaymentDetailsV2 => {
  const subtotal = getItemsDueNow(paymentItems).reduce((sum, item) => sum + (item.amount ?? 0), 0);
  const taxAmount = amount?.taxAmount ?? 0;
  const bill = makePaymentDetails({
    items: paymentItems,
    total: taxAmount > 0 ? subtotal + taxAmount : (amount?.total ?? 0),
    isDeposit: type === PetPaymentPaymentType.DepositFirst,
  });
  const shownName = petName === NAMELESS_PET ? undefined : petName;
  const details = { ...bill, group1Title: bill.group1Title || (shownName ?? '') };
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
