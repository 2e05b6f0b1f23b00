/*
 * Builds three checks for contact limits from one factory, which takes the key first and the error
 * later.
 */
import { getGraphQLErrors, isCustomApolloError } from '@/services/graphql/errors';

/**
 * Other kinds of error give false before their list is read; one matching entry is enough.
 */
const makeLimitTest =
  (key: string) =>
  (error: unknown): boolean =>
    isCustomApolloError(error) &&
    getGraphQLErrors(error).some(({ translationKey }) => translationKey === key);

/** Lifted by a verified phone number. */
export const hasContactAttemptLimitExceededError = makeLimitTest('user.contactAttemptLimit');
export const hasPhoneNumberDailyRevealLimitReachedError = makeLimitTest('user.phoneNumberRevealLimitReached');
export const hasPhoneNumberMonthlyRevealLimitReachedError = makeLimitTest(
  'user.phoneNumberMonthlyRevealLimitReached',
);
