import { type LastingRecord, makeLastingRecords } from '../makeLastingRecords';
import type { Bill } from './Till';

const HOUR = 60 * 60 * 1000;
/** By then the shop has heard of every payment, and may have given the money back. */
const DAY = 24 * HOUR;

export type OpenBill = {
  /** Without its details, which the shop tells anew. */
  bill: Bill;
  /** As the buyer has read it. Older versions kept none. */
  sum?: string;
  openedAt?: number;
  /** Its buyer has read that it is paid. */
  isSettled?: boolean;
  /** The shop has said so itself: it refuses a second payment, unless it has given the money back. */
  isKnownToShop?: boolean;
};

/** Older versions kept a single one, whose payment may be under way while the app is updated. */
type OnlyBill = { personId?: string; subject: string; openedAt: number; bill: Bill };

const readBills = (text: string): LastingRecord<OpenBill>[] => {
  const stored: LastingRecord<OpenBill>[] | OnlyBill = JSON.parse(text);
  if (Array.isArray(stored)) return stored;
  const { bill, openedAt, ...whose } = stored;
  return [{ ...whose, until: openedAt + DAY, value: { bill, openedAt } }];
};

const bills = makeLastingRecords<OpenBill>('openBill', readBills);

/**
 * What the payment sheet was opened for, by what it pays for. Who comes back without an answer isn't asked for the money
 * again, nor who is faster than the news of their payment, which reach the shop later.
 */
export const openBills = {
  find: bills.find,
  keep: (subject: string, { paymentDetails, ...bill }: Bill) =>
    bills.keep(subject, { bill, sum: paymentDetails?.total.amount, openedAt: Date.now() }, DAY),
  settle: (subject: string, { token }: Bill) =>
    bills.keep(subject, { bill: { token }, isSettled: true }, HOUR),
  hearFromShop: async (subject: string) => {
    const held = await bills.find(subject);
    if (held && !held.isKnownToShop) await bills.keep(subject, { ...held, isKnownToShop: true }, HOUR);
  },
};
