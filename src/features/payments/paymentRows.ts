import type { PetPaymentPaymentItem } from '@/shared-common/schema.generated';
import { priceFormatter } from '@/shared-frontend/format/priceFormatter';
import { transformPriceFromCents } from '@/shared-frontend/format/transformPriceFromCents';
import { defaultCurrency, marketplace } from '@/sites';
import { getLanguage, t } from '@/translations/i18n';
import { translateIfExists } from '@/translations/translateIfExists';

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

type Items = readonly Pick<PetPaymentPaymentItem, 'name' | 'amount' | 'group'>[];

export const formatCents = (cents: number) =>
  priceFormatter(getLanguage(), { amount: transformPriceFromCents(cents) }, defaultCurrency);

/** A group of a bill. Its first item names it. */
export const makePaymentRows = (items: Items): { title: string; items: PaymentRow[] } => ({
  title: translateIfExists(t, items[0]?.group),
  items: items.map(({ name, amount }) => ({
    title: translateIfExists(t, name, { siteName: marketplace.name }),
    amount: amount && amount > 0 ? formatCents(amount) : t('petPayment:checkout.insuranceTotal'),
  })),
});
