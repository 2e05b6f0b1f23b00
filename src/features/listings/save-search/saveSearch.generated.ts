import * as Types from '../../../shared-common/schema.generated';

import { bindMutation } from '@/services/graphql/bindHooks';
import { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
export type SaveListingSavedSearchMutationVariables = Types.Exact<{
  input: Types.SaveListingSavedSearchInput;
}>;


export type SaveListingSavedSearchMutation = { __typename?: 'Mutation', saveListingSavedSearch?: boolean | null };


export const SaveListingSavedSearchDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"SaveListingSavedSearch"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"SaveListingSavedSearchInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"saveListingSavedSearch"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}}]} as unknown as DocumentNode<SaveListingSavedSearchMutation, SaveListingSavedSearchMutationVariables>;
export const useSaveListingSavedSearchMutation = bindMutation(SaveListingSavedSearchDocument);