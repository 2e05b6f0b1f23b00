import { type Message, number, string, type TestContext } from 'yup';
import { isRecord } from '@/shared-common/filters/isRecord';
import { messageWithParams } from '../validationMessage';

/** Just below the largest number that the server can store. */
export const MAX_PRICE_VALUE = 2147483600;

export type PriceLimits = Readonly<{
  browserLocale: string;
  currency: { code: string };
  listing: { minPrice: Readonly<Record<string, number>> };
}>;

/** A context with the listing's `data` counts in minor units, one with a bare `category` in whole units. */
const findMinPrice = (context: unknown, { minPrice }: PriceLimits['listing']): number => {
  if (!isRecord(context)) return 0;
  const minimumOf = (category: unknown) => minPrice[String(category)] ?? 0;
  if (isRecord(context.data) && context.data.category) return minimumOf(context.data.category) * 100;
  return context.category ? minimumOf(context.category) : 0;
};

const checkMinPrice = ({ listing }: PriceLimits) =>
  function (this: TestContext, value: unknown) {
    const min = findMinPrice(this.options.context, listing);
    return Number(value) >= min || this.createError({ params: { min } });
  };

const makeMaxPriceMessage =
  ({ browserLocale, currency }: PriceLimits): Message =>
  () => {
    const amounts = new Intl.NumberFormat(browserLocale, { style: 'currency', currency: currency.code });
    return { key: 'field.maxPrice', values: { max: amounts.format(MAX_PRICE_VALUE) } };
  };
const checkMaxPrice = (value: unknown) => Number(value) <= MAX_PRICE_VALUE;

export const numberPriceRules = {
  maxPrice: (_: unknown, marketplace: PriceLimits) =>
    number().nullable().test('maxPrice', makeMaxPriceMessage(marketplace), checkMaxPrice),
  minPrice: (_: unknown, marketplace: PriceLimits) =>
    number().test('check-min-price', messageWithParams('field.priceTooSmall'), checkMinPrice(marketplace)),
};

export const textPriceRules = {
  maxPrice: (_: unknown, marketplace: PriceLimits) =>
    string().nullable().test('maxPrice', makeMaxPriceMessage(marketplace), checkMaxPrice),
  minPrice: (_: unknown, marketplace: PriceLimits) =>
    string().test('check-min-price', messageWithParams('field.priceTooSmall'), checkMinPrice(marketplace)),
};
