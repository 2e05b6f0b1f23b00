import { makeLastingRecords } from '../makeLastingRecords';
import type { Bill } from './Till';

const HOUR = 60 * 60 * 1000;

type OpenBill = {
  bill: Bill;
  /** Its buyer has read that it is paid. */
  isSettled?: boolean;
  /** The shop has said so itself: it refuses a second payment, unless it has given the money back. */
  isKnownToShop?: boolean;
};

const bills = makeLastingRecords<OpenBill>('openBills');

/** Texts are made anew. */
const shorten = ({ paymentDetails: _texts, paymentItems: _items, ...bill }: Bill): Bill => bill;

/**
 * What the payment sheet was opened for, by what it pays for. Who comes back without an answer isn't asked for the money
 * again, nor who is faster than the news of their payment, which reach the shop later.
 */
export const openBills = {
  find: bills.find,
  /** For a day: by then the shop has heard of every payment, and may have given the money back. */
  keep: (subject: string, bill: Bill) => bills.keep(subject, { bill: shorten(bill) }, 24 * HOUR),
  settle: (subject: string, bill: Bill) =>
    bills.keep(subject, { bill: shorten(bill), isSettled: true }, HOUR),
  hearFromShop: async (subject: string) => {
    const held = await bills.find(subject);
    if (held?.isSettled && !held.isKnownToShop)
      await bills.keep(subject, { ...held, isKnownToShop: true }, HOUR);
  },
};
