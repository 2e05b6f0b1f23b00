/** In whole units of the currency; what the server gives in cents goes through `transformPriceFromCents`. */
export type Price = { amount?: number | null; currency?: string | null };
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

type WholePrice = { around: (number: string) => string; separator: string; digitsToGroup: number };

/** The sites' languages with their currencies: cards needn't wait for the system's formatter. */
const wholePrices: Record<string, WholePrice | undefined> = {
  'en GBP': { around: (number) => `£${number}`, separator: ',', digitsToGroup: 4 },
  'en-US USD': { around: (number) => `$${number}`, separator: ',', digitsToGroup: 4 },
  'nl EUR': { around: (number) => `€\u00a0${number}`, separator: '.', digitsToGroup: 4 },
  'it EUR': { around: (number) => `${number}\u00a0€`, separator: '.', digitsToGroup: 5 },
  'es EUR': { around: (number) => `${number}\u00a0€`, separator: '.', digitsToGroup: 5 },
  'sv SEK': { around: (number) => `${number}\u00a0kr`, separator: '\u00a0', digitsToGroup: 4 },
};

export const wholePriceFormatter = (
  locale: string,
  price: Price | null | undefined,
  fallbackCurrency: string,
) => {
  const known = wholePrices[`${locale} ${price?.currency || fallbackCurrency}`];
  const amount = price?.amount ?? 0;
  if (!known || amount < 0) {
    const whole = { minimumFractionDigits: 0, maximumFractionDigits: 0 };
    return priceFormatter(locale, price, fallbackCurrency, whole);
  }
  const digits = String(Math.round(amount));
  return known.around(
    digits.length < known.digitsToGroup ? digits : digits.replace(/\B(?=(\d{3})+$)/g, known.separator),
  );
};
