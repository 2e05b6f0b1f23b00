import { UserRole, UserTypeEnum } from '@/shared-common/schema.generated';
import { UserPasswordAdministrationInputSchema } from '@/shared-common/validation/carried/passwordSchemas';
import {
  optionalRecord,
  requiredEmail,
  requiredPassword,
  requiredRecord,
} from '@/shared-common/validation/fieldRules';
import { hasEmoji } from '@/shared-common/validation/rules/textRules';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';
import { selectOf } from './selectOf';

const { mixed, object, string } = schemaBuilder;

const name = string().required().lettersWithSpecialCharacters();
const names = {
  firstName: name.label('First name').config({ testId: 'first-name' }),
  lastName: name.label('Last name').config({ testId: 'last-name' }),
};
const role = string().oneOf([UserRole.Admin, UserRole.Moderator]).required();

export const RegisterAdministrationUserSchema = object({
  input: requiredRecord({
    email: requiredEmail,
    password: requiredPassword,
    role,
    ...names,
  }).label('Register administration user'),
});

export const UpdateAdministrationUserSchema = object({
  input: requiredRecord({
    id: string().required().label('User ID'),
    email: requiredEmail,
    password: UserPasswordAdministrationInputSchema,
    role,
    ...names,
  }).label('Update administration user'),
});

export const UserMutateAdminPanelSchema = {
  email: requiredEmail,
  role: selectOf(UserRole).required().label('Role').config({ testId: 'role-select' }),
  ...names,
};

export const UserCreatePasswordAdminPanelSchema = { password: UserPasswordAdministrationInputSchema };
export const UserCreateAdminPanelSchema = object({
  ...UserMutateAdminPanelSchema,
  ...UserCreatePasswordAdminPanelSchema,
});

export const UserEditPasswordAdminPanelSchema = {
  password: optionalRecord({
    password: string().notRequired().label('password'),
    confirmPassword: string().notRequired().label('Confirm password'),
  }),
};
export const UserEditAdminPanelSchema = object({
  ...UserMutateAdminPanelSchema,
  ...UserEditPasswordAdminPanelSchema,
});

const optionalText = string().notRequired();

/** Looser than what users may write of themselves. */
export const UserGeneralInformationsAdminPanelSchema = () =>
  optionalRecord({
    type: string().notRequired().oneOf(Object.values(UserTypeEnum)),
    firstName: string().trim().required().label('First name').config({ testId: 'first-name' }),
    lastName: string().trim().required().label('Last name').config({ testId: 'last-name' }),
    profileName: mixed()
      .notRequired()
      .test('not required string', 'value must be a string', (value) => typeof (value ?? '') === 'string')
      .test('no-emojis', { key: 'field.noEmojis' }, (value) => typeof value !== 'string' || !hasEmoji(value))
      .label('Profile name')
      .config({ testId: 'profile-name' }),
    companyName: optionalText.label('Company name').config({ testId: 'company-name' }),
    companyId: optionalText.label('Company id').config({ testId: 'company-id' }),
    charityName: optionalText.label('Charity name').config({ testId: 'charity-name' }),
    charityId: optionalText.label('Charity id').config({ testId: 'charity-id' }),
  });
