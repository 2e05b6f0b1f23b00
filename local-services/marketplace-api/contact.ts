import type {
  MutationSendOtpCodeArgs,
  MutationVerifyOtpCodeArgs,
  PhoneNumberInput,
  QueryGetUserBreederContactDetailsArgs,
} from '@/shared-common/schema.generated';
import { siteData } from '../demo-data/siteData';
import { day } from '../world/time';
import { nowIn, siteOf } from '../world/World';
import { ApiError } from './ApiError';
import { type Answer, type Call, signedIn } from './Call';
import { sendCode, takeCode } from './codes';

const inWords = ({ countryCode, number }: PhoneNumberInput) => `${countryCode} ${number.replace(/^0/, '')}`;

/** Who wants to write or call has verified a phone number. */
export const signedInWithPhone = (call: Call) => {
  const account = signedIn(call);
  if (!account.user.verifications?.phoneNumber) throw new ApiError('user.contactAttemptLimit');
  return account;
};

const countReveal = (call: Call) => {
  const account = signedInWithPhone(call);
  const now = nowIn(call.world);
  const since = (days: number) => account.phoneReveals.filter((time) => time > now - days * day).length;
  const { daily, monthly } = siteData[siteOf(call.world)].marketplace.phoneNumberRevealLimits;
  if (since(30) >= monthly) throw new ApiError('user.phoneNumberMonthlyRevealLimitReached');
  if (since(1) >= daily) throw new ApiError('user.phoneNumberRevealLimitReached');
  account.phoneReveals.push(now);
};

const refusals = {
  unknown: 'user.otpCodeInvalid',
  wrong: 'user.otpCodeInvalid',
  tooMany: 'otp.userRateLimitedError',
};

export const contactAnswers = {
  getUserBreederContactDetails: ({ id }: QueryGetUserBreederContactDetailsArgs, call: Call) => {
    const details = call.world.accounts.get(id)?.user.contactDetails;
    if (!details) throw new ApiError('user.notExists');
    if (call.account?.user.id !== id) countReveal(call);
    return {
      availability: details.availability,
      notAvailableOnSundays: details.notAvailableOnSundays,
      phoneNumbers: [details.phoneNumber, details.secondaryPhoneNumber].filter(Boolean),
    };
  },
  sendOtpCode: ({ input: { phoneNumber } }: MutationSendOtpCodeArgs, call: Call) => {
    signedIn(call);
    sendCode(call.world, {
      purpose: 'phone',
      to: inWords(phoneNumber),
      subject: 'Your verification code',
      alphabet: 'digits',
    });
    return true;
  },
  verifyOtpCode: ({ input: { phoneNumber, verificationCode } }: MutationVerifyOtpCodeArgs, call: Call) => {
    const { user } = signedIn(call);
    const sent = [...call.world.codes].filter(
      ([, held]) => held.purpose === 'phone' && held.owner === inWords(phoneNumber),
    );
    takeCode(call.world, 'phone', sent.at(-1)?.[0] ?? '', verificationCode, refusals);
    user.contactDetails = { ...user.contactDetails, phoneNumber: { ...phoneNumber, verified: true } };
    user.verifications = { ...user.verifications, phoneNumber: true };
    return true;
  },
} satisfies Record<string, Answer>;
