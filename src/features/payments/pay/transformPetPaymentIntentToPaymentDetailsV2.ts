import { PetPaymentIntentType, PetPaymentPaymentItemType } from '@/shared-common/schema.generated';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { isCardPaymentNotAllowed } from '../isCardPaymentNotAllowed';
import { formatCents, makePaymentRows, type PaymentDetailsV2 } from '../paymentRows';
import type { PetPaymentIntent } from './PetPaymentPayV2State';

/** What the buyer reads of a payment: the rows that are paid now, their sum, and what is due later. */
export const transformPetPaymentIntentToPaymentDetailsV2 = ({
  paymentIntentType,
  paymentItems,
  totalPaymentAmount,
}: PetPaymentIntent): PaymentDetailsV2 => {
  const dueNow = paymentItems?.filter(({ type }) => !type) ?? [];
  const dueLater = paymentItems?.filter(({ type }) => type === PetPaymentPaymentItemType.Other) ?? [];
  const now = makePaymentRows(dueNow);
  const later = makePaymentRows(dueLater);
  const isDeposit = paymentIntentType === PetPaymentIntentType.Deposit;
  return {
    group1Title: now.title,
    group1Items: now.items,
    hasGroup2: dueLater.length > 0,
    group2Title: later.title,
    group2Items: later.items,
    total: {
      title: t('checkout:total'),
      titleSecondary: isDeposit ? ` (${t('petPayment:checkout.payToday').toLowerCase()})` : '',
      amount: totalPaymentAmount ? formatCents(totalPaymentAmount) : '',
    },
    isOverCardLimit: isCardPaymentNotAllowed(marketplace, totalPaymentAmount),
  };
};
