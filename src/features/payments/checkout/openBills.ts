import { credentialStore } from '@/platform/credentialStore';
import { logger } from '@/services/logger/logger';
import { makePersonStore } from '@/services/session/makePersonStore';
import { getPerson } from '@/services/session/person';
import type { Bill } from './Till';

const STORED = 'openBill';
/** By then the shop has heard of every payment, and may have given the money back. */
const DAY = 24 * 60 * 60 * 1000;

type OpenBill = { personId?: string; subject: string; openedAt: number; bill: Bill };

const bills = makePersonStore<OpenBill>();

const readStored = async (subject: string) => {
  const text = await credentialStore.getItem(STORED);
  const stored: OpenBill | undefined = text ? JSON.parse(text) : undefined;
  return stored?.personId === getPerson().id && stored?.subject === subject ? stored : undefined;
};

/** Without the store a payment is still possible. */
const recordFailure = (error: unknown) => {
  logger.recordError(error, 'OpenBillStoreError');
  return undefined;
};

/**
 * What the payment sheet was opened for and isn't known to have been paid, by what it pays for: who comes back without
 * an answer isn't asked for the money again. The last one outlives the app, which may end while a bank's own is open.
 */
export const openBills = {
  find: async (subject: string) => {
    const held = bills.current().get(subject) ?? (await readStored(subject).catch(recordFailure));
    return held && Date.now() - held.openedAt < DAY ? held.bill : undefined;
  },
  keep: async (subject: string, bill: Bill) => {
    const open: OpenBill = { personId: getPerson().id, subject, openedAt: Date.now(), bill };
    bills.current().set(subject, open);
    // Texts are made anew, and the store is for small things.
    const text = JSON.stringify({ ...open, bill: { ...bill, paymentDetails: undefined } });
    await credentialStore.setItem(STORED, text).catch(recordFailure);
  },
  close: async (subject: string) => {
    bills.current().delete(subject);
    // By now the store may hold another payment.
    const stored = await readStored(subject).catch(recordFailure);
    if (stored) await credentialStore.removeItem(STORED).catch(recordFailure);
  },
};
