import { payments } from '@/platform/payments';
import { logger } from '@/services/logger/logger';
import { t } from '@/translations/i18n';

const CANCELLED = 'Canceled';

/** Opens the payment sheet. Answers with what the buyer reads if nothing was paid, else with nothing. */
export const payWithSheet = async (petPaymentId: string): Promise<string | undefined> => {
  try {
    const { error } = await payments.presentPaymentSheet();
    if (!error) return undefined;
    if (error.code !== CANCELLED) {
      logger.recordError(error, `[PetPayment][presentPaymentSheet] ${petPaymentId}`);
    }
    return error.message || t('common:unknownErrorMobile');
  } catch (error) {
    logger.recordError(error, `[PetPayment][PaymentSheet] Unexpected error for: ${petPaymentId}`);
    return t('common:unknownErrorMobile');
  }
};
