import {
  type AuthTokensResult,
  type MutationLoginArgs,
  type MutationLoginWithOtpArgs,
  type MutationLoginWithSocialArgs,
  type MutationResend2FaCodeArgs,
  type MutationVerify2FaCodeArgs,
  type MutationVerifyAuthOtpCodeArgs,
  TwoFactorAuthType,
  UserSocialTypeEnum,
  UserStatus,
} from '@/shared-common/schema.generated';
import type { Account } from '../world/records';
import { nowIn, type World } from '../world/World';
import { ApiError } from './ApiError';
import type { Answer, Call } from './Call';
import { issueLinkToken, sendCode, takeCode } from './codes';
import { issueTokens, refuseClosedDoors } from './tokens';

export const accountOfEmail = ({ accounts }: World, email: string) => {
  const wanted = email.trim().toLowerCase();
  return [...accounts.values()].find(({ user }) => user.contactDetails?.email?.toLowerCase() === wanted);
};

const emailOf = ({ user }: Account) => user.contactDetails?.email ?? '';

const sendSecondStep = (world: World, account: Account) => {
  const { countryCode, number } = account.user.contactDetails?.phoneNumber ?? {};
  const bySms = account.user.twoFactorAuthentication === TwoFactorAuthType.Sms && number;
  return sendCode(world, {
    purpose: 'twoFactor',
    to: bySms ? `${countryCode} ${number}` : emailOf(account),
    owner: emailOf(account),
    subject: 'Your verification code',
    alphabet: 'digits',
  });
};

/** Tokens at once, or a second step first when the account asks for one. */
const admit = (world: World, account: Account) => {
  if (account.status === UserStatus.Registered) throw new ApiError('user.notActive');
  refuseClosedDoors(account);
  const twoFAFlow = account.user.twoFactorAuthentication ?? TwoFactorAuthType.Off;
  if (twoFAFlow === TwoFactorAuthType.Off) return { ...tokens(world, account), twoFAFlow };
  return { twoFAFlow, twoFAVerificationToken: sendSecondStep(world, account) };
};

const tokens = (world: World, account: Account): Omit<AuthTokensResult, '__typename'> => {
  account.user.lastActive = new Date(nowIn(world)).toISOString();
  return issueTokens(world, account);
};

const socialRefusals = {
  [UserSocialTypeEnum.Facebook]: 'social.facebookAccessTokenIncorrect',
  [UserSocialTypeEnum.Gmail]: 'social.gmailAccessTokenIncorrect',
  [UserSocialTypeEnum.GoogleOneTap]: 'social.gmailAccessTokenIncorrect',
  [UserSocialTypeEnum.Apple]: 'authenticate.invalidToken',
};

/** The stand-ins of the social providers give the person's address as their token. */
export const emailOfSocialToken = (token: string, type: UserSocialTypeEnum) => {
  if (!/^\S+@\S+$/.test(token)) throw new ApiError(socialRefusals[type]);
  return token;
};

const secondStep = {
  unknown: 'twoFA.notExists',
  wrong: 'user.invalid2FAToken',
  tooMany: 'user.2FAMaxLoginAttemptsReached',
};
const oneTimeCode = {
  unknown: 'user.otpCodeInvalid',
  wrong: 'user.otpCodeInvalid',
  tooMany: 'otp.userRateLimitedError',
};

export const signInAnswers = {
  login: ({ email, password }: MutationLoginArgs, { world }: Call) => {
    const account = accountOfEmail(world, email);
    if (!account?.password || account.password !== password)
      throw new ApiError('user.incorrectPasswordOrEmail');
    return admit(world, account);
  },
  loginWithSocial: ({ accessKey, type }: MutationLoginWithSocialArgs, { world }: Call) => {
    const email = emailOfSocialToken(accessKey, type);
    const account = accountOfEmail(world, email);
    if (!account) return { requiresSignup: true, email };
    refuseClosedDoors(account);
    return { ...tokens(world, account), requiresSignup: false, email };
  },
  loginWithOtp: ({ email }: MutationLoginWithOtpArgs, { world }: Call) => ({
    otpVerificationToken: sendCode(world, { purpose: 'otp', to: email.trim(), subject: 'Your sign-in code' }),
  }),
  verifyAuthOtpCode: ({ input }: MutationVerifyAuthOtpCodeArgs, { world }: Call) => {
    const email = takeCode(world, 'otp', input.otpVerificationToken, input.otpCode, oneTimeCode);
    const account = accountOfEmail(world, email);
    if (!account)
      return { requiresSignup: true, registrationToken: issueLinkToken(world, 'registration', email) };
    // The code proves the address, which is all that the activation link would.
    if (account.status === UserStatus.Registered) account.status = UserStatus.Active;
    return { ...admit(world, account), requiresSignup: false };
  },
  verify2FACode: ({ input }: MutationVerify2FaCodeArgs, { world }: Call) => {
    const email = takeCode(world, 'twoFactor', input.twoFAVerificationToken, input.twoFAOtpCode, secondStep);
    const account = accountOfEmail(world, email);
    if (!account) throw new ApiError('user.notExists');
    return tokens(world, account);
  },
  resend2FACode: ({ input: { twoFAVerificationToken } }: MutationResend2FaCodeArgs, { world }: Call) => {
    const held = world.codes.get(twoFAVerificationToken);
    const account = held?.purpose === 'twoFactor' ? accountOfEmail(world, held.owner) : undefined;
    if (!held || !account) throw new ApiError('twoFA.notExists');
    // The caller keeps its token, so the new code takes the old one's place under it.
    const fresh = sendSecondStep(world, account);
    const renewed = world.codes.get(fresh);
    if (renewed) world.codes.set(twoFAVerificationToken, renewed);
    world.codes.delete(fresh);
    return { isSent: true };
  },
} satisfies Record<string, Answer>;
