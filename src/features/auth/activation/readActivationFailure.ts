import { getFailureKey } from '@/services/graphql/getFailureKey';
import { getTranslationKey, UNKNOWN_ERROR_KEY } from '@/services/graphql/getTranslationKey';
import { getGraphQLErrors, isCustomApolloError } from '@/services/graphql/serverErrors';

const EXPIRED = 'server:user.actionTokenExpired';
const UNNAMED = 'server:common.unexpectedError';

/** Why an activation failed, as a text's key. A link that has done its work already isn't told as a failure. */
export const readActivationFailure = (failure: unknown): { isExpired: boolean; titleKey: string } => {
  const keys = isCustomApolloError(failure) ? getGraphQLErrors(failure).map(getTranslationKey) : [];
  const [first = getFailureKey(failure)] = keys;
  return {
    isExpired: keys.includes(EXPIRED),
    titleKey: first === UNKNOWN_ERROR_KEY ? UNNAMED : first,
  };
};
