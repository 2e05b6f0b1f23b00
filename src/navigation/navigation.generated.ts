import * as Types from '../shared-common/schema.generated';

import { bindMutation } from '@/services/graphql/bindHooks';
import { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
export type GenerateRedirectTokenMutationVariables = Types.Exact<{
  redirectUrl: Types.Scalars['String']['input'];
}>;


export type GenerateRedirectTokenMutation = { __typename?: 'Mutation', generateRedirectToken?: { __typename?: 'RedirectToken', token?: string | null } | null };


export const GenerateRedirectTokenDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"GenerateRedirectToken"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"redirectUrl"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"generateRedirectToken"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"redirectUrl"},"value":{"kind":"Variable","name":{"kind":"Name","value":"redirectUrl"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"token"}}]}}]}}]} as unknown as DocumentNode<GenerateRedirectTokenMutation, GenerateRedirectTokenMutationVariables>;
export const useGenerateRedirectTokenMutation = bindMutation(GenerateRedirectTokenDocument);