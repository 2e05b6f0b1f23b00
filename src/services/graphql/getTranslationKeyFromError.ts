import { getGraphQLErrors } from './serverErrors';

/** The string-table key that the server names for a refused request, if it names one. */
export const getTranslationKeyFromError = (error: unknown): string | undefined => {
  const [first] = getGraphQLErrors(error);
  const key = first?.translationKey ?? first?.extensions?.translationKey;
  if (typeof key !== 'string' || !key) return undefined;
  return key.includes(':') ? key : key.replace('.', ':');
};
