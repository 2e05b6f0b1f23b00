import { CombinedGraphQLErrors } from '@apollo/client/errors';

type StructuredMessage = { key?: string; values?: Record<string, unknown> };
type Message = string | StructuredMessage;

/** One error of a refused request, with the members that the server adds. */
export type ServerGraphQLError = {
  translationKey?: string | null;
  message?: Message | Message[];
  values?: Record<string, unknown> | null;
  extensions?: Record<string, unknown>;
};

/** The errors of a refused request; none for any other failure. */
export const getGraphQLErrors = (failure: unknown): ServerGraphQLError[] =>
  CombinedGraphQLErrors.is(failure) ? (failure.errors as unknown as ServerGraphQLError[]) : [];

/** The server's own refusal. Any other failure, a gateway's error page too, leaves open whether the work was done. */
export const isRefusal = (failure: unknown) => getGraphQLErrors(failure).length > 0;

/** Whether the server named every error, so that each has a text of its own. */
export const isCustomApolloError = (failure: unknown): failure is CombinedGraphQLErrors =>
  CombinedGraphQLErrors.is(failure) && getGraphQLErrors(failure).every((error) => 'translationKey' in error);

const keyOf = ({ translationKey, extensions }: ServerGraphQLError) =>
  translationKey ?? extensions?.translationKey;

/** Whether the server refused with this key. Every error must be one that it named. */
export const isRefusedWith = (failure: unknown, key: string) => {
  const keys = getGraphQLErrors(failure).map(keyOf);
  return keys.every(Boolean) && keys.includes(key);
};
