import { requiredRecord } from './fieldRules';
import { schemaBuilder } from './schemaBuilder';

const { object, string } = schemaBuilder;

const countryCode = string().required();

export const SendOtpCodeSchema = object({
  phoneNumber: requiredRecord({ number: string().required().min(8).max(10).isNumber(), countryCode }),
});

/** Here a number may begin with the 0 that people dial at home. */
export const VerifyOtpCodeSchema = object({
  verificationCode: string().required().length(6),
  phoneNumber: requiredRecord({
    number: string()
      .required()
      .transform((number?: string) => number?.replace(/^0/, ''))
      .min(8)
      .max(10)
      .isNumber(),
    countryCode,
  }),
});
