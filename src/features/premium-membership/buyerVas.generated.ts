/*
 * Typed GraphQL operation that asks whether one user holds the membership, with hooks bound to it.
 * The document carries its result and variable types, so code that passes it straight to the
 * client, as fetchMembership does, gets both inferred.
 */
import * as Types from '../../shared-common/schema.generated';

import { bindQuery, bindLazyQuery } from '@/services/graphql/bindHooks';
import { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
export type UserHasBuyerVasMembershipQueryVariables = Types.Exact<{
  userId: Types.Scalars['UUID']['input'];
}>;


/**
 * The answer may be null or missing as well as false; fetchMembership counts only true as a
 * membership.
 */
export type UserHasBuyerVasMembershipQuery = { __typename?: 'Query', hasBuyerVasMembership?: boolean | null };


/**
 * The query as a syntax tree, so nothing is parsed at run time. The cast goes through unknown,
 * which means the compiler doesn't compare the tree with the two types: they have to change
 * together.
 */
export const UserHasBuyerVasMembershipDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"UserHasBuyerVasMembership"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"userId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"UUID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"hasBuyerVasMembership"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"userId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"userId"}}}]}}]}]}}]} as unknown as DocumentNode<UserHasBuyerVasMembershipQuery, UserHasBuyerVasMembershipQueryVariables>;
export const useUserHasBuyerVasMembershipQuery = bindQuery(UserHasBuyerVasMembershipDocument);
export const useUserHasBuyerVasMembershipLazyQuery = bindLazyQuery(UserHasBuyerVasMembershipDocument);
