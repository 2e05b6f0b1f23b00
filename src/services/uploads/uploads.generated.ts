import * as Types from '../../shared-common/schema.generated';

import { bindMutation } from '@/services/graphql/bindHooks';
import { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
export type CreateUploadFormMutationVariables = Types.Exact<{
  input: Types.CreateUploadFormInput;
}>;


export type CreateUploadFormMutation = { __typename?: 'Mutation', createUploadForm?: { __typename?: 'UploadForm', mediaId?: string | null, form?: { __typename?: 'UploadFormTarget', url?: string | null, fields?: any | null } | null } | null };

export type ConfirmFileUploadMutationVariables = Types.Exact<{
  input: Types.ConfirmFileUploadInput;
}>;


export type ConfirmFileUploadMutation = { __typename?: 'Mutation', confirmFileUpload?: { __typename?: 'ConfirmedUpload', fileId?: string | null, fileUrl?: string | null, filePreviewUrl?: string | null } | null };


export const CreateUploadFormDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"CreateUploadForm"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"CreateUploadFormInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createUploadForm"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"mediaId"}},{"kind":"Field","name":{"kind":"Name","value":"form"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"url"}},{"kind":"Field","name":{"kind":"Name","value":"fields"}}]}}]}}]}}]} as unknown as DocumentNode<CreateUploadFormMutation, CreateUploadFormMutationVariables>;
export const ConfirmFileUploadDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ConfirmFileUpload"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ConfirmFileUploadInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"confirmFileUpload"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"fileId"}},{"kind":"Field","name":{"kind":"Name","value":"fileUrl"}},{"kind":"Field","name":{"kind":"Name","value":"filePreviewUrl"}}]}}]}}]} as unknown as DocumentNode<ConfirmFileUploadMutation, ConfirmFileUploadMutationVariables>;
export const useCreateUploadFormMutation = bindMutation(CreateUploadFormDocument);
export const useConfirmFileUploadMutation = bindMutation(ConfirmFileUploadDocument);