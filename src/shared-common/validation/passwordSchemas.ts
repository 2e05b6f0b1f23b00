import { optionalRecord, requiredEmail, requiredPassword, requiredRecord } from './fieldRules';
import { schemaBuilder } from './schemaBuilder';
import { messageWithoutValue } from './validationMessage';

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

export const ResetPasswordSchema = object({ email: requiredEmail });

export const CompleteResetPasswordSchema = object({
  input: requiredRecord({
    token: string().required(),
    password: requiredPassword,
  }),
});
