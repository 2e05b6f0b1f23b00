import type { PetPaymentPaymentType } from '@/shared-common/schema.generated';
import { preparePaymentSheet } from './preparePaymentSheet';
import type { Bill, Till } from './Till';

/** A new bill with the payment sheet ready for it, what went wrong, or neither where nothing is due. Never throws. */
export const fetchBill = async <TBill extends Bill>(
  till: Till<TBill>,
  chosen?: PetPaymentPaymentType,
  shown?: TBill,
): Promise<{ bill?: TBill; failure?: unknown }> => {
  try {
    const bill = await till.createBill(chosen, shown);
    const { error } = bill ? await preparePaymentSheet(bill, till) : {};
    if (!error) return { bill };
    till.recordError(error, 'initPaymentSheet');
    return { failure: error };
  } catch (failure) {
    till.recordError(failure, 'intent');
    return { failure };
  }
};
