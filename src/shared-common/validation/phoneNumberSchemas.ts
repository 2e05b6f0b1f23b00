import type { StringSchema } from 'yup';
import { CODE_LENGTH } from '../codeLength';
import { requiredRecord } from './fieldRules';
import { phoneNumberLength } from './phoneNumberLength';
import { schemaBuilder } from './schemaBuilder';

const { object, string } = schemaBuilder;

export const phoneNumberOf = (text: StringSchema) =>
  requiredRecord({
    number: text.required().min(phoneNumberLength.min).max(phoneNumberLength.max).isNumber(),
    countryCode: string().required(),
  });

/** Here a number may begin with the 0 that people dial at home. */
const withoutLeading0 = string().transform((number?: string) => number?.replace(/^0/, ''));

export const VerifyOtpCodeSchema = object({
  verificationCode: string().required().length(CODE_LENGTH),
  phoneNumber: phoneNumberOf(withoutLeading0),
});
