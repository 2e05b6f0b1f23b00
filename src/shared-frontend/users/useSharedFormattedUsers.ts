/*
 * Adds a `formatted` record of display texts to each user and leaves the user's own fields in
 * place. The hook passes its options to `formatUsers`, which takes the time once and has
 * `describeUser` build each record against it. A missing date, account type or phone number
 * becomes a dash.
 */
import type { Locale } from 'date-fns';
import { formatDistance } from 'date-fns/formatDistance';
import { isValid } from 'date-fns/isValid';
import { makeAccountTypeKey } from '@/shared-common/keys/makeAccountTypeKey';
import { type LicenseStatus, UserTypeEnum } from '@/shared-common/schema.generated';
import { getUserFullName, getUserFullNameShort } from './getUserFullName';
import { getUserVerifications, type VerificationFlags } from './getUserVerifications';
import { isLicenseApproved } from './sellerStanding';

export type UserToFormat = {
  generalInformations?: {
    firstName?: string | null;
    lastName?: string | null;
    userType?: { type?: UserTypeEnum | null } | null;
  } | null;
  lastActive?: string | null;
  createdAt?: string | null;
  verifications?: Parameters<typeof getUserVerifications>[0];
  license?: { status?: LicenseStatus | null } | null;
  contactDetails?: {
    showPhoneNumber?: boolean | null;
    phoneNumber?: { countryCode?: string | null; number?: string | null } | null;
  } | null;
};

type Options = { dateFnsLocale: Locale; verificationFlags: VerificationFlags };
/**
 * Each function replaces the default wording of its date. It is called only when there is a date,
 * but with the raw string, so it has to cope with text that cannot be parsed.
 */
type Overrides = { getLastActive?: (date: string) => string; getMemberSince?: (date: string) => string };

/**
 * Follows what `describeUser` returns, so a text added there reaches the callers' types.
 */
export type FormattedUser<TUser> = TUser & { formatted: ReturnType<typeof describeUser> };

const describeUser = (
  user: UserToFormat,
  { dateFnsLocale, verificationFlags, getLastActive, getMemberSince }: Options & Overrides,
  now: Date,
) => {
  const { firstName, lastName, userType } = user.generalInformations ?? {};
  const { countryCode, number } = user.contactDetails?.phoneNumber ?? {};
  const isApproved = isLicenseApproved(user);
  const sinceThen = (date: string, addSuffix = false) => {
    const then = new Date(date);
    // `formatDistance` throws on an invalid date, so text such as "yesterday" has to be caught
    // first. With the suffix, 10:00 seen from 12:00 reads "about 2 hours ago", and without it
    // "about 2 hours".
    return isValid(then) ? formatDistance(then, now, { locale: dateFnsLocale, addSuffix }) : '-';
  };
  const inWords = (date: string | null | undefined, describe: (date: string) => string) =>
    date ? describe(date) : '-';
  // The phone number needs both its country code and its number. `isLicensedBreeder` holds for the
  // plain breeder type only, so a featured breeder with an approved license gets false.
  return {
    userFullName: getUserFullName(firstName, lastName),
    userFullNameShort: getUserFullNameShort(firstName, lastName),
    lastActive: inWords(user.lastActive, getLastActive ?? ((date) => sinceThen(date, true))),
    memberSince: inWords(user.createdAt, getMemberSince ?? ((date) => sinceThen(date))),
    userType: userType?.type ? makeAccountTypeKey(userType.type, { isLicenseApproved: isApproved }) : '-',
    verifications: getUserVerifications(user.verifications, verificationFlags),
    phoneNumber: countryCode && number ? `${countryCode} ${number}` : '-',
    isLicensedBreeder: userType?.type === UserTypeEnum.Breeder && isApproved,
  };
};

const formatUsers = <TUser extends UserToFormat>(
  users: readonly TUser[] | undefined,
  options: Options & Overrides,
): FormattedUser<TUser>[] => {
  // Taken once, so that all users of a list are measured from the same instant.
  const now = new Date();
  return (users ?? []).map((user) => ({ ...user, formatted: describeUser(user, options, now) }));
};

/** Users with what screens say about them. The records stay the same while nothing that they tell changes. */
export const useSharedFormattedUsers = <TUser extends UserToFormat>(
  { dateFnsLocale, verificationFlags: { isFacebookLoginEnabled, isGoogleLoginEnabled } }: Options,
  { getLastActive, getMemberSince }: Overrides,
  users?: readonly TUser[],
): FormattedUser<TUser>[] =>
  formatUsers(users, {
    dateFnsLocale,
    verificationFlags: { isFacebookLoginEnabled, isGoogleLoginEnabled },
    getLastActive,
    getMemberSince,
  });
