import { getPaymentStanding, type Standing } from './getPaymentStanding';
import { type OpenBill, openBills } from './openBills';
import type { Bill, Till } from './Till';

/** Banks give up on a payment that nobody approves within this time, and not each of them says so. */
const PATIENCE = 60 * 60 * 1000;

const judgeAtBank = ({ isSettled, openedAt = 0 }: OpenBill): Standing => {
  // The sheet also takes it for paid when all that is left is for the buyer's bank to ask them, which takes days.
  if (isSettled) return 'paid';
  return Date.now() - openedAt < PATIENCE ? 'at-bank' : 'unpaid';
};

/** The last bill that the payment sheet was opened for. Its standing is missing while nobody can tell. */
export const findLastBill = async <TBill extends Bill>(till: Till<TBill>) => {
  const last = await openBills.find(till.subject);
  if (!last) return undefined;
  const told = await getPaymentStanding(last.bill, till);
  const standing = told === 'at-bank' ? judgeAtBank(last) : told;
  // The bills of one subject come from one till.
  return { ...last, bill: last.bill as TBill, standing };
};
