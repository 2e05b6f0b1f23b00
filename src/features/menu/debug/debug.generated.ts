import * as Types from '../../../shared-common/schema.generated';

import { bindMutation } from '@/services/graphql/bindHooks';
import { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
export type VerifyAdminImpersonationTokenMutationVariables = Types.Exact<{
  token: Types.Scalars['String']['input'];
}>;


export type VerifyAdminImpersonationTokenMutation = { __typename?: 'Mutation', verifyAdminImpersonationToken?: { __typename?: 'AdminImpersonation', id?: string | null, accessToken?: { __typename?: 'Token', token?: string | null, expireAt?: string | null } | null } | null };


export const VerifyAdminImpersonationTokenDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"VerifyAdminImpersonationToken"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"token"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"verifyAdminImpersonationToken"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"token"},"value":{"kind":"Variable","name":{"kind":"Name","value":"token"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"accessToken"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"token"}},{"kind":"Field","name":{"kind":"Name","value":"expireAt"}}]}}]}}]}}]} as unknown as DocumentNode<VerifyAdminImpersonationTokenMutation, VerifyAdminImpersonationTokenMutationVariables>;
export const useVerifyAdminImpersonationTokenMutation = bindMutation(VerifyAdminImpersonationTokenDocument);