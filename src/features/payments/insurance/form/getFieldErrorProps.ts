import { t } from '@/translations/i18n';
import type { InsuranceFieldError } from './insuranceFieldRules';

/** How a field shows what is wrong with it. */
export const getFieldErrorProps = (error?: InsuranceFieldError) => ({
  hasError: Boolean(error),
  errorMessage: error && t(error.key, error),
});
