import type { ApolloLink } from '@apollo/client';
import type { ServerGraphQLError } from '../../graphql/serverErrors';

/** The server's error keys in an operation's outcome, in their order. */
export const errorKeysOf = ({ errors = [] }: ApolloLink.Result): string[] =>
  (errors as unknown as ServerGraphQLError[]).flatMap(({ translationKey }) => translationKey ?? []);
