import * as Types from '../../shared-common/schema.generated';

import { bindMutation } from '@/services/graphql/bindHooks';
import { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
export type SendOtpCodeMutationVariables = Types.Exact<{
  input: Types.SendOtpCodeInput;
}>;


export type SendOtpCodeMutation = { __typename?: 'Mutation', sendOtpCode?: boolean | null };

export type VerifyOtpCodeMutationVariables = Types.Exact<{
  input: Types.VerifyOtpCodeInput;
}>;


export type VerifyOtpCodeMutation = { __typename?: 'Mutation', verifyOtpCode?: boolean | null };


export const SendOtpCodeDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"SendOtpCode"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"SendOtpCodeInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"sendOtpCode"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}}]} as unknown as DocumentNode<SendOtpCodeMutation, SendOtpCodeMutationVariables>;
export const VerifyOtpCodeDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"VerifyOtpCode"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"VerifyOtpCodeInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"verifyOtpCode"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}}]} as unknown as DocumentNode<VerifyOtpCodeMutation, VerifyOtpCodeMutationVariables>;
export const useSendOtpCodeMutation = bindMutation(SendOtpCodeDocument);
export const useVerifyOtpCodeMutation = bindMutation(VerifyOtpCodeDocument);