import { priceFormatter } from '../priceFormatter';
import { priceFormatterParts } from './priceFormatterParts';

export type VatPrice = {
  priceExclVat?: number;
  priceInclVat?: number;
  amountPerPet?: number;
  currency?: string;
};

const gross = ({ priceInclVat, currency }: VatPrice) => ({ amount: priceInclVat, currency });

export const netPriceFormatter = (
  locale: string,
  { priceExclVat, currency }: VatPrice,
  fallbackCurrency: string,
) => priceFormatter(locale, { amount: priceExclVat, currency }, fallbackCurrency);

export const grossPriceFormatter = (locale: string, price: VatPrice, fallbackCurrency: string) =>
  priceFormatter(locale, gross(price), fallbackCurrency);

export const grossPriceFormatterParts = (
  locale: string,
  price: VatPrice,
  fallbackCurrency: string,
  part: 'sign' | 'number' | 'full',
) => priceFormatterParts(locale, gross(price), fallbackCurrency)[part];

export const perPetPriceFormatter = (
  locale: string,
  { amountPerPet, currency }: VatPrice,
  fallbackCurrency: string,
) => priceFormatter(locale, { amount: amountPerPet, currency }, fallbackCurrency);

export const vatPriceFormatter = (locale: string, price: VatPrice, fallbackCurrency: string) => {
  const { priceInclVat = 0, priceExclVat = 0, currency } = price;
  return {
    priceInclVat: grossPriceFormatter(locale, price, fallbackCurrency),
    priceExclVat: netPriceFormatter(locale, price, fallbackCurrency),
    vat: priceFormatter(locale, { amount: priceInclVat - priceExclVat, currency }, fallbackCurrency),
  };
};
