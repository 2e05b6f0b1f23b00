import * as Types from '../../shared-common/schema.generated';

import { bindMutation } from '@/services/graphql/bindHooks';
import { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
export type CreateOptionalUserVerificationProcessMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type CreateOptionalUserVerificationProcessMutation = { __typename?: 'Mutation', createOptionalUserVerificationProcess?: { __typename?: 'VerificationResult', success?: boolean | null } | null };

export type StartVerificationByUserMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type StartVerificationByUserMutation = { __typename?: 'Mutation', startVerificationByUser?: { __typename?: 'StartVerificationResult', token?: string | null } | null };

export type UpdateVerificationStateByUserMutationVariables = Types.Exact<{
  input: Types.ClientVerificationEvents;
}>;


export type UpdateVerificationStateByUserMutation = { __typename?: 'Mutation', updateVerificationStateByUser?: { __typename?: 'VerificationResult', success?: boolean | null } | null };


export const CreateOptionalUserVerificationProcessDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"CreateOptionalUserVerificationProcess"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createOptionalUserVerificationProcess"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}}]} as unknown as DocumentNode<CreateOptionalUserVerificationProcessMutation, CreateOptionalUserVerificationProcessMutationVariables>;
export const StartVerificationByUserDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"startVerificationByUser"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"startVerificationByUser"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"token"}}]}}]}}]} as unknown as DocumentNode<StartVerificationByUserMutation, StartVerificationByUserMutationVariables>;
export const UpdateVerificationStateByUserDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"updateVerificationStateByUser"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ClientVerificationEvents"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"updateVerificationStateByUser"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"event"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}}]} as unknown as DocumentNode<UpdateVerificationStateByUserMutation, UpdateVerificationStateByUserMutationVariables>;
export const useCreateOptionalUserVerificationProcessMutation = bindMutation(CreateOptionalUserVerificationProcessDocument);
export const useStartVerificationByUserMutation = bindMutation(StartVerificationByUserDocument);
export const useUpdateVerificationStateByUserMutation = bindMutation(UpdateVerificationStateByUserDocument);