import { readPrice } from '@/shared-frontend/format/readPrice';

/** Reservations are agreed in whole units. What can't be read counts as nothing. */
export const readWholePrice = (value: unknown): number =>
  Math.max(0, Math.trunc(readPrice(String(value ?? '')) ?? 0));
