/** In whole units of the currency; what the server gives in cents goes through `transformPriceFromCents`. */
type Price = { amount?: number | null; currency?: string | null };
type Digits = { minimumFractionDigits?: number; maximumFractionDigits?: number };

const formatters = new Map<string, Intl.NumberFormat>();

/** Making a formatter is slow and lists write many prices, so each is made once. */
export const getFormatter = (
  locale: string,
  currency: string,
  { minimumFractionDigits = 2, maximumFractionDigits = 2 }: Digits = {},
) => {
  const key = [locale, currency, minimumFractionDigits, maximumFractionDigits].join('|');
  const known = formatters.get(key);
  if (known) {
    return known;
  }
  const formatter = new Intl.NumberFormat(locale, {
    style: 'currency',
    currency,
    minimumFractionDigits,
    maximumFractionDigits,
  });
  formatters.set(key, formatter);
  return formatter;
};

/** `fallbackCurrency` is for prices that name none. */
export const priceFormatter = (
  locale: string,
  price: Price | null | undefined,
  fallbackCurrency: string,
  digits?: Digits,
) => getFormatter(locale, price?.currency || fallbackCurrency, digits).format(price?.amount ?? 0);

export const wholePriceFormatter = (
  locale: string,
  price: Price | null | undefined,
  fallbackCurrency: string,
) => priceFormatter(locale, price, fallbackCurrency, { minimumFractionDigits: 0, maximumFractionDigits: 0 });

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
