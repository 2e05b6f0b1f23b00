/*
 * Pairs four GraphQL operations of the account with React hooks: queries for the membership and
 * the breeder directory, and two mutations for the phone number. Each operation has a type for its
 * variables, a type for its result and a document that is already parsed into a syntax tree, and a
 * cast ties both types to that document. The queries are bound twice, plain and lazy, the
 * mutations once. Result type and document describe the same selection in two places, so they have
 * to change together.
 */
import * as Types from '../../shared-common/schema.generated';

import { bindQuery, bindLazyQuery, bindMutation } from '@/services/graphql/bindHooks';
import { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/**
 * The values are typed `never`, so this query takes no variables and passing one doesn't compile.
 */
export type GetMembershipQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * Null can turn up on two levels: `getMembership` may itself be null or absent, and within a
 * membership only `id` is sure to be there.
 */
export type GetMembershipQuery = { __typename?: 'Query', getMembership?: { __typename?: 'Membership', id: string, userId?: string | null, startDate?: string | null, endDate?: string | null, type?: string | null, name?: string | null } | null };

/**
 * `input` is required here just as in the document, where its type is a `NonNullType`.
 */
export type DeletePhoneNumberMutationVariables = Types.Exact<{
  input: Types.DeletePhoneNumberInput;
}>;


/**
 * The result is a bare boolean, so the document selects nothing beneath the field. Null and absent
 * are possible next to true and false.
 */
export type DeletePhoneNumberMutation = { __typename?: 'Mutation', deletePhoneNumber?: boolean | null };

export type UpdatePhoneNumberMutationVariables = Types.Exact<{
  input: Types.UpdatePhoneNumberInput;
}>;


export type UpdatePhoneNumberMutation = { __typename?: 'Mutation', updatePhoneNumber?: boolean | null };

export type GetMyBreederDirectoryQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * Three layers may be null: the directory, its list of breeds and a single entry of that list, as
 * in `breeds: ['x', null]`.
 */
export type GetMyBreederDirectoryQuery = { __typename?: 'Query', getMyBreederDirectory?: { __typename?: 'BreederDirectory', breeds?: Array<string | null> | null } | null };


/**
 * The cast by way of `unknown` switches off the check of the tree against the types: a field
 * removed from this selection would still be typed as present.
 */
export const GetMembershipDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetMembership"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getMembership"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"userId"}},{"kind":"Field","name":{"kind":"Name","value":"startDate"}},{"kind":"Field","name":{"kind":"Name","value":"endDate"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"name"}}]}}]}}]} as unknown as DocumentNode<GetMembershipQuery, GetMembershipQueryVariables>;
/**
 * The operation declares the variable `input` and the field's argument refers to it by name; the
 * value needs both to reach the field.
 */
export const DeletePhoneNumberDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"DeletePhoneNumber"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"DeletePhoneNumberInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"deletePhoneNumber"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}}]} as unknown as DocumentNode<DeletePhoneNumberMutation, DeletePhoneNumberMutationVariables>;
export const UpdatePhoneNumberDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"UpdatePhoneNumber"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"UpdatePhoneNumberInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"updatePhoneNumber"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}}]} as unknown as DocumentNode<UpdatePhoneNumberMutation, UpdatePhoneNumberMutationVariables>;
export const GetMyBreederDirectoryDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetMyBreederDirectory"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getMyBreederDirectory"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"breeds"}}]}}]}}]} as unknown as DocumentNode<GetMyBreederDirectoryQuery, GetMyBreederDirectoryQueryVariables>;
export const useGetMembershipQuery = bindQuery(GetMembershipDocument);
export const useGetMembershipLazyQuery = bindLazyQuery(GetMembershipDocument);
export const useDeletePhoneNumberMutation = bindMutation(DeletePhoneNumberDocument);
export const useUpdatePhoneNumberMutation = bindMutation(UpdatePhoneNumberDocument);
export const useGetMyBreederDirectoryQuery = bindQuery(GetMyBreederDirectoryDocument);
export const useGetMyBreederDirectoryLazyQuery = bindLazyQuery(GetMyBreederDirectoryDocument);
