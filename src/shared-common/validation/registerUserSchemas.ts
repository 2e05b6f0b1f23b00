import type { TestContext } from 'yup';
import { UserSocialType } from '@/shared-common/enums/UserSocialType';
import { UserIntentTypeEnum } from '@/shared-common/schema.generated';
import { EmailWithDisallowedSubaddressing } from './EmailWithDisallowedSubaddressing';
import { redirectUrl, requiredPassword, requiredRecord } from './fieldRules';
import { schemaBuilder } from './schemaBuilder';
import { UserTypeSchema } from './UserTypeSchema';

const { boolean, object, string } = schemaBuilder;

// These services vouch for the address, or keep it to themselves.
const typesWithoutEmail: readonly string[] = [
  UserSocialType.GoogleOneTap,
  UserSocialType.Gmail,
  UserSocialType.Apple,
];

const unusedPassword = string()
  .notRequired()
  .label('Password')
  .config({ testId: 'password', inputType: 'password' });

/** Who brings neither a password nor a registration token has to bring a social account. */
const neededWithout = (credential: 'password' | 'registrationToken') =>
  function (this: TestContext, value: unknown) {
    return Boolean(this.parent[credential] || value);
  };

export const socialFields = (credential: 'password' | 'registrationToken') => {
  const name = 'social-access-token-required';
  return {
    socialAccessToken: string().notRequired().test(name, name, neededWithout(credential)),
    socialType: string()
      .notRequired()
      .oneOf(Object.values(UserSocialType))
      .test(name, name, neededWithout(credential)),
  };
};

export const commonFields = {
  receiveNewsletter: boolean().required(),
  zizaRevoPromotions: boolean().notRequired(),
  seonSession: string().notRequired(),
  userIntent: string().notRequired().oneOf(Object.values(UserIntentTypeEnum)),
  redirectUrl,
  ...UserTypeSchema,
};

export const RegisterUserSchema = object({
  input: requiredRecord({
    email: EmailWithDisallowedSubaddressing.notRequired()
      .when('socialType', ([type], schema) =>
        typesWithoutEmail.includes(type) ? schema : schema.email().required(),
      )
      .config({ testId: 'email' }),
    password: unusedPassword.when('socialAccessToken', ([token], schema) =>
      token ? schema : requiredPassword,
    ),
    ...socialFields('password'),
    ...commonFields,
  }).label('Register user'),
});
