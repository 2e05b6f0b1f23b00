import { isCardPaymentNotAllowed } from '@/features/payments/isCardPaymentNotAllowed';
import { formatCents, makePaymentRows, type PaymentDetailsV2 } from '@/features/payments/paymentRows';
import { PetPaymentPaymentItemType, PetPaymentPaymentType } from '@/shared-common/schema.generated';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import type { PayByPinIntent } from './PayByPinCheckoutState';

/** What is paid now with its sum, and what is due later. */
export const transformPayByPinIntentToPaymentDetails = (
  { paymentItems, amount }: PayByPinIntent,
  type: PetPaymentPaymentType,
): PaymentDetailsV2 => {
  const dueNow = paymentItems?.filter((item) => !item.type) ?? [];
  const dueLater = paymentItems?.filter((item) => item.type === PetPaymentPaymentItemType.Other) ?? [];
  const now = makePaymentRows(dueNow);
  const later = makePaymentRows(dueLater);
  const subtotal = dueNow.reduce((sum, item) => sum + (item.amount ?? 0), 0);
  const taxAmount = amount?.taxAmount ?? 0;
  const total = taxAmount > 0 ? subtotal + taxAmount : (amount?.total ?? 0);
  const isDeposit = type === PetPaymentPaymentType.DepositFirst;
  return {
    group1Title: now.title,
    group1Items: now.items,
    tax:
      taxAmount > 0
        ? {
            subtotalTitle: t('payByPin:checkout.subtotal'),
            subtotalAmount: formatCents(subtotal),
            taxTitle: t('payByPin:checkout.tax'),
            taxAmount: formatCents(taxAmount),
          }
        : undefined,
    hasGroup2: dueLater.length > 0,
    group2Title: later.title,
    group2Items: later.items,
    total: {
      title: t('checkout:total'),
      titleSecondary: isDeposit ? ` (${t('petPayment:checkout.payToday').toLowerCase()})` : '',
      amount: total ? formatCents(total) : '',
    },
    isOverCardLimit: isCardPaymentNotAllowed(marketplace, total),
  };
};
