import type { InsuranceDataFormValues } from './InsuranceDataFormValues';
import { hasErrors, validateForm } from './insuranceFieldRules';

/** Empty fields show no error, but hold up the button. */
export const useInsuranceDataFormValidation = (values: InsuranceDataFormValues) => ({
  isActionDisabled: hasErrors(validateForm(values, { allowEmpty: false })),
  errors: validateForm(values, { allowEmpty: true }),
});
