import type { VatPrice } from './vatPriceFormatter';

const add = (a = 0, b = 0) => Number((a + b).toFixed(2));

/** The sum is in the currency of the first price. */
export const sumPrices = (a: VatPrice, b: VatPrice): VatPrice => ({
  ...a,
  priceExclVat: add(a.priceExclVat, b.priceExclVat),
  priceInclVat: add(a.priceInclVat, b.priceInclVat),
  amountPerPet:
    a.amountPerPet === undefined || b.amountPerPet === undefined
      ? undefined
      : add(a.amountPerPet, b.amountPerPet),
});
