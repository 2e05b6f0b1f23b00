import type { PetPaymentPaymentType } from '@/shared-common/schema.generated';
import { getStanding } from './getStanding';
import { openBills } from './openBills';
import type { Bill, Till } from './Till';

type Context<TBill extends Bill> = {
  /** What the buyer wants to pay, once they have said so. */
  chosen?: PetPaymentPaymentType;
  /** The bill that stood there last in this visit. */
  shown?: TBill;
};

type Verdict<TBill extends Bill> =
  | { name: 'unreachable' | 'told' | 'gone' | 'known-to-shop' }
  | { name: 'paid'; bill: TBill }
  | { name: 'open'; bill: TBill; isBegun?: boolean };

/** Banks give up on a payment that nobody approves within this time, and not each of them says so. */
const PATIENCE = 60 * 60 * 1000;

/**
 * What becomes of the last intent of a till. Who comes back from their bank's app, or after Android has ended this one,
 * is offered the same again: of two that are open both could be charged.
 */
export const judgeLastBill = async <TBill extends Bill>(
  till: Till<TBill>,
  { chosen, shown }: Context<TBill>,
): Promise<Verdict<TBill>> => {
  const last = await openBills.find(till.subject);
  if (!last) return { name: 'gone' };
  const standing = await getStanding(last.bill, till);
  if (!standing) return { name: 'unreachable' };
  // The bills of one subject come from one till.
  const bill = last.bill as TBill;

  // The sheet also takes it for paid when all that is left is for the buyer's bank to ask them, which takes days.
  if (standing === 'paid' || (standing === 'begun' && last.isSettled)) {
    if (last.isKnownToShop) return { name: 'known-to-shop' };
    return last.isSettled ? { name: 'told' } : { name: 'paid', bill };
  }
  if (standing === 'over' || !bill.paymentDetails) return { name: 'gone' };
  const isBegun = standing === 'begun' && Date.now() - (last.openedAt ?? 0) < PATIENCE;
  if (isBegun) return { name: 'open', bill, isBegun };
  // Nobody's bank is at work on it: the buyer may want another one, and the shop another sum or none.
  if (chosen && chosen !== bill.paymentDropdownPaymentType) return { name: 'gone' };
  // Whoever gets no answer here hears why from the request for a new bill.
  const isDue = till.isStillDue
    ? await till.isStillDue(bill).catch(() => false)
    : shown?.token === bill.token;
  return isDue ? { name: 'open', bill } : { name: 'gone' };
};
