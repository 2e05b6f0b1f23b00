import * as Types from '../../shared-common/schema.generated';

import { bindQuery, bindLazyQuery, bindMutation } from '@/services/graphql/bindHooks';
import { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
export type SavedSearchFragment = { __typename?: 'GetListingSavedSearchResult', id: string, name?: string | null, filters?: any | null, petFilters?: any | null, notify?: boolean | null };

export type GetMySavedSearchesQueryVariables = Types.Exact<{
  input: Types.GetUserListingSavedSearchesInput;
}>;


export type GetMySavedSearchesQuery = { __typename?: 'Query', getMySavedSearches?: { __typename?: 'GetUserListingSavedSearchesResult', items?: Array<{ __typename?: 'GetListingSavedSearchResult', id: string, name?: string | null, filters?: any | null, petFilters?: any | null, notify?: boolean | null }> | null, metadata?: { __typename?: 'PageMetadata', page?: number | null, totalPages?: number | null } | null } | null };

export type UpdateSavedSearchMutationVariables = Types.Exact<{
  input: Types.UpdateListingSavedSearchInput;
}>;


export type UpdateSavedSearchMutation = { __typename?: 'Mutation', updateListingSavedSearch?: boolean | null };

export type DeleteSavedSearchMutationVariables = Types.Exact<{
  id: Types.Scalars['ID']['input'];
}>;


export type DeleteSavedSearchMutation = { __typename?: 'Mutation', deleteListingSavedSearch?: boolean | null };

export type FindSearchLocationV3QueryVariables = Types.Exact<{
  input: Types.FindSearchLocationV3Input;
}>;


export type FindSearchLocationV3Query = { __typename?: 'Query', findSearchLocationV3?: { __typename?: 'SearchLocationV3', postalTown?: string | null, adminRegion2?: string | null, adminRegion1?: string | null, country?: string | null, type?: Types.SearchLocationV3Type | null, urlTree?: string | null, indexed?: boolean | null, coordinates?: { __typename?: 'Coordinates', latitude?: number | null, longitude?: number | null } | null } | null };

export const SavedSearchFragmentDoc = {"kind":"Document","definitions":[{"kind":"FragmentDefinition","name":{"kind":"Name","value":"SavedSearch"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"GetListingSavedSearchResult"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"filters"}},{"kind":"Field","name":{"kind":"Name","value":"petFilters"}},{"kind":"Field","name":{"kind":"Name","value":"notify"}}]}}]} as unknown as DocumentNode<SavedSearchFragment, unknown>;
export const GetMySavedSearchesDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetMySavedSearches"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"GetUserListingSavedSearchesInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getMySavedSearches"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"items"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"SavedSearch"}}]}},{"kind":"Field","name":{"kind":"Name","value":"metadata"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"page"}},{"kind":"Field","name":{"kind":"Name","value":"totalPages"}}]}}]}}]}},{"kind":"FragmentDefinition","name":{"kind":"Name","value":"SavedSearch"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"GetListingSavedSearchResult"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"filters"}},{"kind":"Field","name":{"kind":"Name","value":"petFilters"}},{"kind":"Field","name":{"kind":"Name","value":"notify"}}]}}]} as unknown as DocumentNode<GetMySavedSearchesQuery, GetMySavedSearchesQueryVariables>;
export const UpdateSavedSearchDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"UpdateSavedSearch"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"UpdateListingSavedSearchInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"updateListingSavedSearch"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}}]} as unknown as DocumentNode<UpdateSavedSearchMutation, UpdateSavedSearchMutationVariables>;
export const DeleteSavedSearchDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"DeleteSavedSearch"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"deleteListingSavedSearch"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"listingSavedSearchId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}]}}]}]}}]} as unknown as DocumentNode<DeleteSavedSearchMutation, DeleteSavedSearchMutationVariables>;
export const FindSearchLocationV3Document = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"FindSearchLocationV3"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"FindSearchLocationV3Input"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"findSearchLocationV3"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"FindSearchLocationV3"}}]}}]}},{"kind":"FragmentDefinition","name":{"kind":"Name","value":"FindSearchLocationV3"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"SearchLocationV3"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"postalTown"}},{"kind":"Field","name":{"kind":"Name","value":"adminRegion2"}},{"kind":"Field","name":{"kind":"Name","value":"adminRegion1"}},{"kind":"Field","name":{"kind":"Name","value":"country"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"urlTree"}},{"kind":"Field","name":{"kind":"Name","value":"indexed"}},{"kind":"Field","name":{"kind":"Name","value":"coordinates"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"latitude"}},{"kind":"Field","name":{"kind":"Name","value":"longitude"}}]}}]}}]} as unknown as DocumentNode<FindSearchLocationV3Query, FindSearchLocationV3QueryVariables>;
export const useGetMySavedSearchesQuery = bindQuery(GetMySavedSearchesDocument);
export const useGetMySavedSearchesLazyQuery = bindLazyQuery(GetMySavedSearchesDocument);
export const useUpdateSavedSearchMutation = bindMutation(UpdateSavedSearchDocument);
export const useDeleteSavedSearchMutation = bindMutation(DeleteSavedSearchDocument);
export const useFindSearchLocationV3Query = bindQuery(FindSearchLocationV3Document);
export const useFindSearchLocationV3LazyQuery = bindLazyQuery(FindSearchLocationV3Document);