import { payments } from '@/platform/payments';
import { getFailureKey } from '@/services/graphql/getFailureKey';
import { t } from '@/translations/i18n';
import { isPaid } from './isPaid';
import { preparePaymentSheet } from './preparePaymentSheet';
import type { Bill, Till } from './Till';

const CANCELLED = 'Canceled';
const UNKNOWN = 'common:unknownErrorMobile';

type Ending = {
  /** What the buyer reads if nothing was paid. */
  error?: string;
  /** By the buyer: the same intent can still be paid. */
  isClosed?: boolean;
};
type Place = Pick<Till<Bill>, 'paymentType' | 'wallets' | 'recordError'>;

const openSheet = async (bill: Bill, till: Place): Promise<Ending> => {
  const { recordError } = till;
  try {
    // Another payment may have used the sheet since.
    const { error: refusal } = await preparePaymentSheet(bill, till);
    const { error } = refusal ? { error: refusal } : await payments.presentPaymentSheet();
    if (!error) return {};
    const isClosed = error.code === CANCELLED;
    if (!isClosed) recordError(error, 'presentPaymentSheet');
    return { error: error.message || t(UNKNOWN), isClosed };
  } catch (failure) {
    recordError(failure, 'sheet');
    return { error: t(getFailureKey(failure, UNKNOWN)) };
  }
};

/** The sheet doesn't hear of every payment that it makes, so its word alone isn't taken for a failure. */
export const payWithSheet = async (bill: Bill, till: Place): Promise<Ending> => {
  const ending = await openSheet(bill, till);
  return ending.error !== undefined && (await isPaid(bill, till)) ? {} : ending;
};
