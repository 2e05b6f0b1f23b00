import {
  type MutationActivateUserArgs,
  type MutationRegisterUserArgs,
  type MutationRegisterUserWithTokenAndSocialArgs,
  type MutationResendActivationLinkArgs,
  type MutationResetPasswordArgs,
  type RegisterUserInput,
  type RegisterUserWithTokenAndSocialInput,
  UserStatus,
} from '@/shared-common/schema.generated';
import { makeAccount } from '../demo-data/makeAccount';
import { phoneNumber } from '../demo-data/phoneNumbers';
import { townsOf } from '../demo-data/towns';
import type { Account } from '../world/records';
import { nowIn, siteOf, type World } from '../world/World';
import { ApiError } from './ApiError';
import { activate, sendActivation } from './activation';
import type { Answer, Call } from './Call';
import { sendLink, takeLinkToken } from './codes';
import { accountOfEmail, emailOfSocialToken } from './signIn';
import { issueTokens } from './tokens';

type Registration = RegisterUserInput | RegisterUserWithTokenAndSocialInput;

const register = (world: World, email: string, input: Registration, password?: string): Account => {
  if (accountOfEmail(world, email)) throw new ApiError('user.withEmailExists');
  const [town] = townsOf(siteOf(world));
  if (!town) throw new Error('A site without towns');
  const now = nowIn(world);
  const { user, ...account } = makeAccount({
    email,
    type: input.type,
    town,
    now,
    phone: phoneNumber(siteOf(world), 0),
    isTrusted: false,
  });
  const { firstName, lastName, profileName, companyName, companyId, charityName, charityId, type } = input;
  const created: Account = {
    ...account,
    password,
    status: password ? UserStatus.Registered : UserStatus.Active,
    user: {
      ...user,
      createdAt: new Date(now).toISOString(),
      lastActive: new Date(now).toISOString(),
      about: null,
      profileImage: null,
      isUserIdentityVerified: false,
      identityStatus: null,
      generalInformations: {
        firstName,
        lastName,
        profileName,
        companyName,
        companyId,
        charityName,
        charityId,
        userType: { type },
      },
      contactDetails: { email, showPhoneNumber: false, phoneCallsOnly: false, notAvailableOnSundays: false },
      verifications: { email: !password, phoneNumber: false, facebook: false, gmail: false },
      notifications: { newsletter: input.receiveNewsletter },
    },
  };
  world.accounts.set(created.user.id, created);
  return created;
};

const socialEmail = ({ socialAccessToken, socialType }: Registration) =>
  socialAccessToken && socialType ? emailOfSocialToken(socialAccessToken, socialType) : undefined;

const registeredEmail = (world: World, input: RegisterUserWithTokenAndSocialInput) => {
  const held = world.codes.get(input.registrationToken ?? '');
  if (held?.purpose !== 'registration' || held.tries > 0 || held.expiresAt <= nowIn(world))
    throw new ApiError('user.invalidRegistrationToken');
  return held.owner;
};

export const signUpAnswers = {
  registerUserWithTokenAndSocial: (
    { input }: MutationRegisterUserWithTokenAndSocialArgs,
    { world }: Call,
  ) => {
    const email = socialEmail(input) ?? registeredEmail(world, input);
    const account = register(world, email, input);
    if (input.registrationToken) takeLinkToken(world, 'registration', input.registrationToken);
    return { email, ...issueTokens(world, account) };
  },
  registerUser: ({ input }: MutationRegisterUserArgs, { world }: Call) => {
    const email = input.email?.trim() || socialEmail(input);
    if (!email) throw new ApiError('user.notExists');
    if (socialEmail(input)) return { email, ...issueTokens(world, register(world, email, input)) };
    if (!input.password) throw new ApiError('user.missingPassword');
    const account = register(world, email, input, input.password);
    sendActivation(world, { account, email });
    return { email };
  },
  activateUser: ({ token }: MutationActivateUserArgs, { world }: Call) => {
    activate(world, token);
    return true;
  },
  resendActivationLink: ({ email }: MutationResendActivationLinkArgs, { world }: Call) => {
    const account = accountOfEmail(world, email);
    if (!account) throw new ApiError('user.notExists');
    if (account.status !== UserStatus.Registered) throw new ApiError('user.isActive');
    sendActivation(world, { account, email });
    return true;
  },
  resetPassword: ({ email }: MutationResetPasswordArgs, { world }: Call) => {
    if (accountOfEmail(world, email)) {
      sendLink(world, {
        purpose: 'password',
        to: email,
        subject: 'Set a new password',
        path: (token) => `/site/reset-password/?token=${token}`,
      });
    }
    return true;
  },
} satisfies Record<string, Answer>;
