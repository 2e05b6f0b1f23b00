import type { PhoneNumberInput } from '@/shared-common/schema.generated';

/** Abroad a number is dialled without its leading 0. A short one may begin with a 0 of its own. */
export const getValidPhoneNumber = ({ countryCode, number }: PhoneNumberInput): PhoneNumberInput => ({
  countryCode,
  number: number.length > 9 ? number.replace(/^0/, '') : number,
});
