import { type LastingRecord, makeLastingRecords } from '../makeLastingRecords';
import type { Bill } from './Till';

const HOUR = 60 * 60 * 1000;
/** By then the shop has heard of every payment, and may have given the money back. */
const DAY = 24 * HOUR;

type OpenBill = {
  bill: Bill;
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
  return [{ ...whose, until: openedAt + DAY, value: { bill } }];
};

const bills = makeLastingRecords<OpenBill>('openBill', readBills);
/** The rows that stood on each bill, by its token. Stored apart, since an entry has room for few bytes. */
const details = makeLastingRecords<NonNullable<Bill['paymentDetails']>>('openBillDetails');

/**
 * What the payment sheet was opened for, by what it pays for. Who comes back without an answer isn't asked for the money
 * again, nor who is faster than the news of their payment, which reach the shop later.
 */
export const openBills = {
  find: async (subject: string): Promise<OpenBill | undefined> => {
    const held = await bills.find(subject);
    const paymentDetails = held?.bill.token ? await details.find(held.bill.token) : undefined;
    return held && paymentDetails ? { ...held, bill: { ...held.bill, paymentDetails } } : held;
  },
  keep: async (subject: string, { paymentDetails, paymentItems: _items, ...bill }: Bill) => {
    if (bill.token && paymentDetails) await details.keep(bill.token, paymentDetails, DAY);
    await bills.keep(subject, { bill, openedAt: Date.now() }, DAY);
  },
  settle: (subject: string, { token }: Bill) =>
    bills.keep(subject, { bill: { token }, isSettled: true }, HOUR),
  hearFromShop: async (subject: string) => {
    const held = await bills.find(subject);
    if (held && !held.isKnownToShop) await bills.keep(subject, { ...held, isKnownToShop: true }, HOUR);
  },
};
