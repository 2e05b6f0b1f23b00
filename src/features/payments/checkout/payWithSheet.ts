import { payments } from '@/platform/payments';
import { getFailureKey } from '@/services/graphql/getFailureKey';
import { inTime } from '@/services/network/inTime';
import { t } from '@/translations/i18n';
import type { Bill, Till } from './Till';

const CANCELLED = 'Canceled';
const UNKNOWN = 'common:unknownErrorMobile';
const paid = ['Succeeded', 'Processing', 'RequiresCapture'];

type Ending = {
  /** What the buyer reads if nothing was paid. */
  error?: string;
  /** By the buyer: the same intent can still be paid. */
  isClosed?: boolean;
};
type RecordError = Till<Bill>['recordError'];

/** Whether the money of an intent is taken or on its way. Undefined while nobody can tell. */
export const isPaid = async ({ token }: Bill): Promise<boolean | undefined> => {
  const answer = await inTime(payments.retrievePaymentIntent(token ?? '')).catch(() => undefined);
  // What the provider doesn't know was never paid.
  if (answer?.error?.type === 'invalid_request_error') return false;
  return answer?.paymentIntent && paid.includes(answer.paymentIntent.status);
};

const openSheet = async (recordError: RecordError): Promise<Ending> => {
  try {
    const { error } = await payments.presentPaymentSheet();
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
export const payWithSheet = async (bill: Bill, recordError: RecordError): Promise<Ending> => {
  const ending = await openSheet(recordError);
  return ending.error !== undefined && (await isPaid(bill)) ? {} : ending;
};
