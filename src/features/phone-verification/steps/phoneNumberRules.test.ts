import { VerifyOtpCodeSchema } from '@/shared-common/validation/phoneNumberSchemas';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { getValidPhoneNumber } from './getValidPhoneNumber';

const resolver = validationResolverFactory(VerifyOtpCodeSchema);

test.each([
  ['07700900123', undefined, '7700900123'],
  ['0770090012', undefined, '770090012'],
  ['077009001', undefined, '077009001'],
  ['07700900', 'field.minLength', '07700900'],
  ['77009001234', 'field.maxLength', '77009001234'],
  ['7700 90012', 'field.isNumber', '7700 90012'],
])('%s: %s, sent as %s', async (number, refusal, sent) => {
  const phoneNumber = { countryCode: '+44', number };
  const { errors } = await resolver({ phoneNumber, verificationCode: '123456' }, undefined, {
    fields: {},
    shouldUseNativeValidation: false,
  });
  expect(errors).toEqual(
    refusal
      ? {
          phoneNumber: {
            number: expect.objectContaining({ message: expect.objectContaining({ key: refusal }) }),
          },
        }
      : {},
  );
  expect(getValidPhoneNumber(phoneNumber)).toEqual({ countryCode: '+44', number: sent });
});
