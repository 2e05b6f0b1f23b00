/*
 * Holds two picture queries and four favourites mutations, each as a variables type, a result
 * type, a parsed GraphQL document and hooks bound to that document. The document is what gets
 * sent, while the types tell the compiler what goes in and what comes back. The documents are cast
 * through unknown, so nothing checks them against the types, and the parts of an operation have to
 * change together. Adverts and pets have parallel operations, which differ in the root field and,
 * for favourites, in the id they take.
 */
import * as Types from '../../shared-common/schema.generated';

import { bindQuery, bindLazyQuery, bindMutation } from '@/services/graphql/bindHooks';
import { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
export type GetListingImagesQueryVariables = Types.Exact<{
  /**
   * Required, in step with the non-null String that the document declares. A listing card's slug
   * has to be known before this can be asked.
   */
  slug: Types.Scalars['String']['input'];
}>;


/**
 * The listing, its images and each originalImage may all be null or absent, so a reader needs a
 * fallback at each level. __typename is optional because the document doesn't select it itself.
 */
export type GetListingImagesQuery = { __typename?: 'Query', getListingBySlug?: { __typename?: 'Listing', id: string, images?: Array<{ __typename?: 'Image', originalImage?: string | null }> | null } | null };

export type GetPetListingImagesQueryVariables = Types.Exact<{
  slug: Types.Scalars['String']['input'];
}>;


/**
 * petId comes beside id because they are separate values: the pet mutations below want petId.
 */
export type GetPetListingImagesQuery = { __typename?: 'Query', getPetListingBySlug?: { __typename?: 'PetListing', id: string, petId: string, images?: Array<{ __typename?: 'Image', originalImage?: string | null }> | null } | null };

export type AddListingToFavoritesMutationVariables = Types.Exact<{
  id: Types.Scalars['ID']['input'];
}>;


/**
 * The answer is a bare boolean that may be null. It holds no listing with isFavorite, so whoever
 * sends the mutation has to record the change, as changeFavorite does once `send` resolves.
 */
export type AddListingToFavoritesMutation = { __typename?: 'Mutation', addListingToFavorites?: boolean | null };

export type RemoveListingFromFavoritesMutationVariables = Types.Exact<{
  id: Types.Scalars['ID']['input'];
}>;


/**
 * Shaped like the result of adding but under a field name of its own, so code that reads one can't
 * read the other unchanged.
 */
export type RemoveListingFromFavoritesMutation = { __typename?: 'Mutation', removeListingFromFavorites?: boolean | null };

export type AddPetListingToFavoritesMutationVariables = Types.Exact<{
  /**
   * This has to be the petId, though the variable is named id as for adverts. Both are ID scalars,
   * so the compiler doesn't notice when an advert's id is passed instead.
   */
  id: Types.Scalars['ID']['input'];
}>;


/**
 * The field is addPetToFavorites although the operation is called AddPetListingToFavorites; the
 * result is read by the field's name.
 */
export type AddPetListingToFavoritesMutation = { __typename?: 'Mutation', addPetToFavorites?: boolean | null };

export type RemovePetListingFromFavoritesMutationVariables = Types.Exact<{
  id: Types.Scalars['ID']['input'];
}>;


export type RemovePetListingFromFavoritesMutation = { __typename?: 'Mutation', removePetFromFavorites?: boolean | null };


/**
 * Stands for getListingBySlug(slug: $slug) { id images { originalImage } }. It doesn't ask for
 * isFavorite, so its answer says nothing about hearts.
 */
export const GetListingImagesDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetListingImages"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"slug"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getListingBySlug"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"slug"},"value":{"kind":"Variable","name":{"kind":"Name","value":"slug"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"images"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"originalImage"}}]}}]}}]}}]} as unknown as DocumentNode<GetListingImagesQuery, GetListingImagesQueryVariables>;
/**
 * The pet's counterpart adds petId to the selection; the pictures are asked for in the same way.
 */
export const GetPetListingImagesDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetPetListingImages"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"slug"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getPetListingBySlug"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"slug"},"value":{"kind":"Variable","name":{"kind":"Name","value":"slug"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"petId"}},{"kind":"Field","name":{"kind":"Name","value":"images"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"originalImage"}}]}}]}}]}}]} as unknown as DocumentNode<GetPetListingImagesQuery, GetPetListingImagesQueryVariables>;
/**
 * The flat variable is wrapped on its way out: id 'a' is sent as input: { listingId: 'a' }.
 */
export const AddListingToFavoritesDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"AddListingToFavorites"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"addListingToFavorites"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"listingId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}]}}]}]}}]} as unknown as DocumentNode<AddListingToFavoritesMutation, AddListingToFavoritesMutationVariables>;
export const RemoveListingFromFavoritesDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"RemoveListingFromFavorites"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"removeListingFromFavorites"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"listingId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}]}}]}]}}]} as unknown as DocumentNode<RemoveListingFromFavoritesMutation, RemoveListingFromFavoritesMutationVariables>;
/**
 * Here the variable fills a different input field: id 'p' is sent as input: { petId: 'p' }.
 */
export const AddPetListingToFavoritesDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"AddPetListingToFavorites"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"addPetToFavorites"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"petId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}]}}]}]}}]} as unknown as DocumentNode<AddPetListingToFavoritesMutation, AddPetListingToFavoritesMutationVariables>;
/**
 * Takes the petId as well, so a pet is removed by the same id that added it.
 */
export const RemovePetListingFromFavoritesDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"RemovePetListingFromFavorites"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"removePetFromFavorites"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"petId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}]}}]}]}}]} as unknown as DocumentNode<RemovePetListingFromFavoritesMutation, RemovePetListingFromFavoritesMutationVariables>;
/**
 * Bound once when the module loads, so components share one hook instead of making a new one on
 * each render.
 */
export const useGetListingImagesQuery = bindQuery(GetListingImagesDocument);
/**
 * Built on the same document as the hook above, so a field added there reaches both.
 */
export const useGetListingImagesLazyQuery = bindLazyQuery(GetListingImagesDocument);
export const useGetPetListingImagesQuery = bindQuery(GetPetListingImagesDocument);
export const useGetPetListingImagesLazyQuery = bindLazyQuery(GetPetListingImagesDocument);
/**
 * This hook and the next are for adverts and take the listing's id; the two after them take a
 * petId.
 */
export const useAddListingToFavoritesMutation = bindMutation(AddListingToFavoritesDocument);
export const useRemoveListingFromFavoritesMutation = bindMutation(RemoveListingFromFavoritesDocument);
export const useAddPetListingToFavoritesMutation = bindMutation(AddPetListingToFavoritesDocument);
export const useRemovePetListingFromFavoritesMutation = bindMutation(RemovePetListingFromFavoritesDocument);
