import { getGraphQLErrors, isCustomApolloError } from '@/services/graphql/errors';
import { getTranslationKey, UNKNOWN_ERROR_KEY } from '@/services/graphql/getTranslationKey';

const EXPIRED = 'server:user.actionTokenExpired';
const UNNAMED = 'server:common.unexpectedError';

/** Why an activation failed, as a text's key. A link that has done its work already isn't told as a failure. */
export const readActivationFailure = (failure: unknown): { isExpired: boolean; titleKey: string } => {
  const keys = isCustomApolloError(failure) ? getGraphQLErrors(failure).map(getTranslationKey) : [];
  const [first = UNKNOWN_ERROR_KEY] = keys;
  return {
    isExpired: keys.includes(EXPIRED),
    titleKey: first === UNKNOWN_ERROR_KEY ? UNNAMED : first,
  };
};
