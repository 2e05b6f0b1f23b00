import { makePersonStore } from '@/services/session/makePersonStore';
import type { Bill } from './Till';

/**
 * What the payment sheet was opened for and isn't known to have been paid, by what it pays for. It outlives the
 * screen: who has left without an answer, and comes back, isn't asked for the money again.
 */
export const openBills = makePersonStore<Bill>();
