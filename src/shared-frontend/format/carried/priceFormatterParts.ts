import { getFormatter, type Price } from '../priceFormatter';

/** The currency's sign apart from the number, for places that set them in different type. */
export const priceFormatterParts = (
  locale: string,
  price: Price | null | undefined,
  fallbackCurrency: string,
) => {
  const parts = getFormatter(locale, price?.currency || fallbackCurrency).formatToParts(price?.amount ?? 0);
  const sign = parts.find(({ type }) => type === 'currency');
  const textOf = (pieces: typeof parts) => pieces.map(({ value }) => value).join('');
  return {
    full: textOf(parts),
    sign: sign?.value ?? '',
    number: textOf(parts.filter((part) => part !== sign)),
  };
};
