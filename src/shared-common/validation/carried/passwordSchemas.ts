import { optionalRecord, requiredPassword, requiredRecord } from '@/shared-common/validation/fieldRules';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';
import { messageWithoutValue } from '@/shared-common/validation/validationMessage';

const { object, ref, string } = schemaBuilder;

const changedPassword = {
  currentPassword: string().required().label('Current password'),
  password: string().isPassword().isDifferentPassword(ref('currentPassword')),
};
const confirmPassword = string()
  .isPassword()
  .isEqualTo(ref('password'), messageWithoutValue('field.matchPassword'));

export const UserPasswordInputSchema = optionalRecord({ ...changedPassword, confirmPassword });
export const UpdateMyPasswordInputSchema = optionalRecord(changedPassword);
export const UserPasswordAdministrationInputSchema = optionalRecord({
  password: string().isPassword(),
  confirmPassword,
});

export const UpdateMyPasswordSchema = object({ input: UpdateMyPasswordInputSchema.required() });

export const CompleteResetPasswordSchema = object({
  input: requiredRecord({
    token: string().required(),
    password: requiredPassword,
  }),
});
