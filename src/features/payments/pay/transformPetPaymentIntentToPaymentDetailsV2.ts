import { PetPaymentIntentType, PetPaymentPaymentItemType } from '@/shared-common/schema.generated';
import { priceFormatter } from '@/shared-frontend/format/priceFormatter';
import { transformPriceFromCents } from '@/shared-frontend/format/transformPriceFromCents';
import { defaultCurrency, marketplace } from '@/sites';
import { getLanguage, t } from '@/translations/i18n';
import { translateIfExists } from '@/translations/translateIfExists';
import { isCardPaymentNotAllowed } from '../isCardPaymentNotAllowed';
import type { PetPaymentIntent } from './PetPaymentPayV2State';

type Row = { title: string; amount: string };
type Items = NonNullable<PetPaymentIntent['paymentItems']>;

/** All texts ready to be shown. */
export type PaymentDetailsV2 = {
  group1Title: string;
  group1Items: Row[];
  hasGroup2: boolean;
  group2Title: string;
  group2Items: Row[];
  total: { title: string; titleSecondary: string; amount: string };
  isOverCardLimit: boolean;
};

const formatPrice = (cents: number) =>
  priceFormatter(getLanguage(), { amount: transformPriceFromCents(cents) }, defaultCurrency);

const toRow = ({ name, amount }: Items[number]): Row => ({
  title: translateIfExists(t, name, { siteName: marketplace.name }),
  amount: amount && amount > 0 ? formatPrice(amount) : t('petPayment:checkout.insuranceTotal'),
});

const titleOf = ([first]: Items) => translateIfExists(t, first?.group);

/** What the buyer reads of a payment: the rows that are paid now, their sum, and what is due later. */
export const transformPetPaymentIntentToPaymentDetailsV2 = ({
  paymentIntentType,
  paymentItems,
  totalPaymentAmount,
}: PetPaymentIntent): PaymentDetailsV2 => {
  const dueNow = paymentItems?.filter(({ type }) => !type) ?? [];
  const dueLater = paymentItems?.filter(({ type }) => type === PetPaymentPaymentItemType.Other) ?? [];
  const isDeposit = paymentIntentType === PetPaymentIntentType.Deposit;
  return {
    group1Title: titleOf(dueNow),
    group1Items: dueNow.map(toRow),
    hasGroup2: dueLater.length > 0,
    group2Title: titleOf(dueLater),
    group2Items: dueLater.map(toRow),
    total: {
      title: t('checkout:total'),
      titleSecondary: isDeposit ? ` (${t('petPayment:checkout.payToday').toLowerCase()})` : '',
      amount: totalPaymentAmount ? formatPrice(totalPaymentAmount) : '',
    },
    isOverCardLimit: isCardPaymentNotAllowed(marketplace, totalPaymentAmount),
  };
};
