import { requiredRecord } from '@/shared-common/validation/fieldRules';
import { commonFields, socialFields } from '@/shared-common/validation/registerUserSchemas';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';

const { object, string } = schemaBuilder;

export const RegisterUserUsingTokenAndSocialSchema = object({
  input: requiredRecord({
    registrationToken: string()
      .notRequired()
      .when('socialAccessToken', ([token], schema) => (token ? schema : schema.required())),
    ...socialFields('registrationToken'),
    ...commonFields,
  }).label('Register user'),
});
