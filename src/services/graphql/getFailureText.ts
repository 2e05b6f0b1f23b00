import { t } from '@/translations/i18n';
import { serverErrorKey } from '@/translations/serverErrorKey';
import { getFailureKey } from './getFailureKey';
import { getErrorValues, getTranslationKey } from './getTranslationKey';
import { getGraphQLErrors, isCustomApolloError } from './serverErrors';

/** What a page says of a failed request: the server's reason in the words of its toast, if it named one. */
export const getFailureText = (failure: unknown, otherwise?: string) => {
  const [first] = isCustomApolloError(failure) ? getGraphQLErrors(failure) : [];
  if (!first) return t(getFailureKey(failure, otherwise));
  return t(serverErrorKey(getTranslationKey(first)), getErrorValues(first) ?? undefined);
};
