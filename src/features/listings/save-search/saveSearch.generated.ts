import * as Types from '../../../shared-common/schema.generated';

import { bindQuery, bindLazyQuery, bindMutation } from '@/services/graphql/bindHooks';
import { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
export type SaveListingSavedSearchMutationVariables = Types.Exact<{
  input: Types.SaveListingSavedSearchInput;
}>;


export type SaveListingSavedSearchMutation = { __typename?: 'Mutation', saveListingSavedSearch?: boolean | null };

export type GetLatestSavedSearchesQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetLatestSavedSearchesQuery = { __typename?: 'Query', getMySavedSearches?: { __typename?: 'GetUserListingSavedSearchesResult', items?: Array<{ __typename?: 'GetListingSavedSearchResult', id: string, name?: string | null, filters?: any | null, petFilters?: any | null }> | null } | null };


export const SaveListingSavedSearchDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"SaveListingSavedSearch"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"SaveListingSavedSearchInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"saveListingSavedSearch"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}}]} as unknown as DocumentNode<SaveListingSavedSearchMutation, SaveListingSavedSearchMutationVariables>;
export const GetLatestSavedSearchesDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetLatestSavedSearches"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getMySavedSearches"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"pagination"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"page"},"value":{"kind":"IntValue","value":"1"}},{"kind":"ObjectField","name":{"kind":"Name","value":"size"},"value":{"kind":"IntValue","value":"10"}}]}},{"kind":"ObjectField","name":{"kind":"Name","value":"sorting"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"field"},"value":{"kind":"StringValue","value":"created_at","block":false}},{"kind":"ObjectField","name":{"kind":"Name","value":"order"},"value":{"kind":"EnumValue","value":"desc"}}]}}]}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"items"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"filters"}},{"kind":"Field","name":{"kind":"Name","value":"petFilters"}}]}}]}}]}}]} as unknown as DocumentNode<GetLatestSavedSearchesQuery, GetLatestSavedSearchesQueryVariables>;
export const useSaveListingSavedSearchMutation = bindMutation(SaveListingSavedSearchDocument);
export const useGetLatestSavedSearchesQuery = bindQuery(GetLatestSavedSearchesDocument);
export const useGetLatestSavedSearchesLazyQuery = bindLazyQuery(GetLatestSavedSearchesDocument);