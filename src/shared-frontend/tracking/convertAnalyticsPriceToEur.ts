import { Currency } from '@/shared-common/enums/Currency';

const rates: Partial<Record<Currency, number>> = {
  [Currency.EUR]: 1,
  [Currency.GBP]: 1.2,
  [Currency.USD]: 0.93,
  [Currency.SEK]: 0.087,
  [Currency.CZK]: 0.04,
};

/** Fixed rates, so that the figures of all sites can be added up. Whole units in, rounded to cents out. */
export const convertAnalyticsPriceToEur = (
  marketplace: { currency: { code: Currency } },
  amount?: number | null,
) => Math.round((amount ?? 0) * (rates[marketplace.currency.code] ?? 1) * 100) / 100;
