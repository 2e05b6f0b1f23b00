/*
 * Recognises the three contact limits by the key with which the server refuses a request, so that
 * callers can tell them apart from other failures.
 */
import { isRefusedWith } from '@/services/graphql/serverErrors';

/** Lifted by a verified phone number. */
export const hasContactAttemptLimitExceededError = (error: unknown) =>
  isRefusedWith(error, 'user.contactAttemptLimit');

export const hasPhoneNumberDailyRevealLimitReachedError = (error: unknown) =>
  isRefusedWith(error, 'user.phoneNumberRevealLimitReached');

export const hasPhoneNumberMonthlyRevealLimitReachedError = (error: unknown) =>
  isRefusedWith(error, 'user.phoneNumberMonthlyRevealLimitReached');
