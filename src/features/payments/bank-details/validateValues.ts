import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';

export type BankValues = { accountNumber: string; repeatAccountNumber: string; routingNumber: string };
/** An empty text marks the field without a word. */
export type BankErrors = { [Name in keyof BankValues]?: string };

const tooShort = (text: string, min: number) =>
  text && text.length < min ? t('validation:field.minLengthDigits', { min }) : undefined;

export const validateValues = (
  { accountNumber, repeatAccountNumber, routingNumber }: BankValues,
  { allowEmpty }: { allowEmpty: boolean },
): BankErrors => {
  const { accountNumberMinLength, routingNumberLength } = marketplace.petPayments.bankDetails;
  const differ = accountNumber && repeatAccountNumber && accountNumber !== repeatAccountNumber;
  const missing = (text: string) => (text || allowEmpty ? undefined : '');
  return {
    accountNumber:
      missing(accountNumber) ?? tooShort(accountNumber, accountNumberMinLength) ?? (differ ? '' : undefined),
    repeatAccountNumber:
      missing(repeatAccountNumber) ?? (differ ? t('validation:mustMatchAccountNumber') : undefined),
    routingNumber: missing(routingNumber) ?? tooShort(routingNumber, routingNumberLength),
  };
};

export const isValidValues = (values: BankValues, options: { allowEmpty: boolean }) =>
  Object.values(validateValues(values, options)).every((error) => error === undefined);
