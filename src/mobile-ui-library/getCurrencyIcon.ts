import { Currency } from '@/shared-common/enums/Currency';

const glyphs: Partial<Record<Currency, string>> = {
  [Currency.EUR]: 'Euro',
  [Currency.USD]: 'Dollar',
};

/** The glyph for a button about money. Currencies without one of their own take the pound's. */
export const getCurrencyIcon = (code: Currency) => glyphs[code] ?? 'Pound';
