import { credentialStore } from '@/platform/credentialStore';
import { logger } from '@/services/logger/logger';
import { makePersonStore } from '@/services/session/makePersonStore';
import { getPerson } from '@/services/session/person';
import type { Bill } from './Till';

const STORED = 'openBill';
/** By then the shop has heard of every payment, and may have given the money back. */
const DAY = 24 * 60 * 60 * 1000;

type StoredBill = { personId?: string; subject: string; openedAt: number; bill: Bill };

const bills = makePersonStore<Bill>();

const readStored = async (subject: string) => {
  const text = await credentialStore.getItem(STORED);
  const stored: StoredBill | undefined = text ? JSON.parse(text) : undefined;
  const isMeant = stored?.personId === getPerson().id && stored?.subject === subject;
  return isMeant && Date.now() - stored.openedAt < DAY ? stored.bill : undefined;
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
  find: async (subject: string) =>
    bills.current().get(subject) ?? (await readStored(subject).catch(recordFailure)),
  keep: async (subject: string, bill: Bill) => {
    bills.current().set(subject, bill);
    // Texts are made anew, and the store is for small things.
    const stored: StoredBill = {
      personId: getPerson().id,
      subject,
      openedAt: Date.now(),
      bill: { ...bill, paymentDetails: undefined },
    };
    await credentialStore.setItem(STORED, JSON.stringify(stored)).catch(recordFailure);
  },
  close: (subject: string) => {
    bills.current().delete(subject);
    credentialStore.removeItem(STORED).catch(recordFailure);
  },
};
