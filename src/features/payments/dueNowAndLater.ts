import { type PetPaymentPaymentItem, PetPaymentPaymentItemType } from '@/shared-common/schema.generated';
import { priceFormatter } from '@/shared-frontend/format/priceFormatter';
import { transformPriceFromCents } from '@/shared-frontend/format/transformPriceFromCents';
import { defaultCurrency, marketplace } from '@/sites';
import { getLanguage, t } from '@/translations/i18n';
import { translateIfExists } from '@/translations/translateIfExists';
import { isCardPaymentNotAllowed } from './isCardPaymentNotAllowed';

/** Ready to be shown. */
export type PaymentRow = { title: string; amount: string };
/** All texts ready to be shown. */
export type PaymentDetailsV2 = {
  group1Title: string;
  group1Items: PaymentRow[];
  /** Where taxes are told apart. */
  tax?: { subtotalTitle: string; subtotalAmount: string; taxTitle: string; taxAmount: string };
  hasGroup2: boolean;
  group2Title: string;
  group2Items: PaymentRow[];
  total: { title: string; titleSecondary: string; amount: string };
  isOverCardLimit: boolean;
};

type Items = readonly Pick<PetPaymentPaymentItem, 'name' | 'amount' | 'group' | 'type'>[];

export const formatCents = (cents: number) =>
  priceFormatter(getLanguage(), { amount: transformPriceFromCents(cents) }, defaultCurrency);

/** A group of a bill. Its first item names it. */
const makePaymentRows = (items: Items): { title: string; items: PaymentRow[] } => ({
  title: translateIfExists(t, items[0]?.group),
  items: items.map(({ name, amount }) => ({
    title: translateIfExists(t, name, { siteName: marketplace.name }),
    amount: amount && amount > 0 ? formatCents(amount) : t('petPayment:checkout.insuranceTotal'),
  })),
});

/** An item without a type is paid now. */
export const getItemsDueNow = <Item extends Items[number]>(items?: readonly Item[] | null) =>
  items?.filter(({ type }) => !type) ?? [];

type Bill = { items?: Items | null; total?: number | null; isDeposit: boolean };

/** What is paid now with its sum, and what is due later. */
export const makePaymentDetails = ({ items, total, isDeposit }: Bill): PaymentDetailsV2 => {
  const dueLater = items?.filter(({ type }) => type === PetPaymentPaymentItemType.Other) ?? [];
  const now = makePaymentRows(getItemsDueNow(items));
  const later = makePaymentRows(dueLater);
  return {
    group1Title: now.title,
    group1Items: now.items,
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
