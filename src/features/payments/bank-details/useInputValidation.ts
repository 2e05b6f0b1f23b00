import { useState } from 'react';
import { type BankErrors, type BankValues, isValidValues, validateValues } from './validateValues';

const names = ['accountNumber', 'repeatAccountNumber', 'routingNumber'] as const;

/** While one types, an error that is shown can only change or go. */
const hideErrorIfItHasGone = (shown: BankErrors, found: BankErrors): BankErrors =>
  Object.fromEntries(names.map((name) => [name, shown[name] === undefined ? undefined : found[name]]));

/** A new error shows when a field is left; the button follows every keystroke. */
export const useInputValidation = (values: BankValues) => {
  const [leftWith, setLeftWith] = useState<BankErrors>({});
  const found = validateValues(values, { allowEmpty: true });
  const errors = hideErrorIfItHasGone(leftWith, found);
  // What has gone stays away until a field is left again.
  if (names.some((name) => errors[name] !== leftWith[name])) setLeftWith(errors);
  return {
    isActionDisabled: !isValidValues(values, { allowEmpty: false }),
    validateInputsOnBlur: () => setLeftWith(found),
    accountNumberError: errors.accountNumber,
    repeatAccountNumberError: errors.repeatAccountNumber,
    routingNumberError: errors.routingNumber,
  };
};
