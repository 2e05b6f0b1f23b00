import { readPrice } from '@/shared-frontend/format/readPrice';

/** Reservations are agreed in whole units. An empty field is nothing; what can't be a price is no number. */
export const readWholePrice = (text: string): number => {
  if (text.trim() === '') return 0;
  const price = readPrice(text) ?? Number.NaN;
  return price >= 0 ? Math.trunc(price) : Number.NaN;
};
