/*
 * Holds the typed GraphQL operations of the contact feature: one query for a breeder's phone
 * numbers and availability, and two mutations that open a conversation, about a listing or
 * directly with a user. For each operation, a variables type and a result type are attached to a
 * parsed document, and hooks are bound to that document. Callers use the hooks and get their types
 * through it, so a type and its document have to change together.
 */
import * as Types from '../../shared-common/schema.generated';

import { bindQuery, bindLazyQuery, bindMutation } from '@/services/graphql/bindHooks';
import { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/**
 * Only id is required. listingId and petId may be left out or null, which matches the document
 * below, where id alone has a NonNullType.
 */
export type GetUserBreederContactDetailsQueryVariables = Types.Exact<{
  id: Types.Scalars['ID']['input'];
  listingId?: Types.InputMaybe<Types.Scalars['ID']['input']>;
  petId?: Types.InputMaybe<Types.Scalars['ID']['input']>;
}>;


/**
 * Null can turn up at each level: the whole answer, the list of numbers, and the fields of a
 * number. The entries of the list are not nullable themselves, so a caller can map over
 * phoneNumbers once it has checked the list.
 */
export type GetUserBreederContactDetailsQuery = { __typename?: 'Query', getUserBreederContactDetails?: { __typename?: 'UserBreederContactDetails', availability?: string | null, notAvailableOnSundays?: boolean | null, phoneNumbers?: Array<{ __typename?: 'UserBreederPhoneNumber', number?: string | null, countryCode?: string | null, extension?: string | null, image?: string | null, preferredContactMethod?: Types.PreferredContactMethod | null }> | null } | null };

/**
 * The input is one required object. Callers in this feature fill it with listingId, petId and
 * skipPetContextSwitch.
 */
export type OpenListingChannelMutationVariables = Types.Exact<{
  input: Types.OpenListingConversationInput;
}>;


/**
 * An answer without an error may still lack a channelId, so callers check it before they navigate.
 * A petReservationStatus that is set makes the callers treat the pet as tied up by a reservation.
 */
export type OpenListingChannelMutation = { __typename?: 'Mutation', openListingConversation?: { __typename?: 'OpenListingConversationResult', channelId?: string | null, petReservationStatus?: Types.PetReservationStatus | null, isChannelEmpty?: boolean | null } | null };

/**
 * Here the input names a user and not a listing; the opener sends just a userId.
 */
export type OpenDirectChannelMutationVariables = Types.Exact<{
  input: Types.OpenDirectConversationInput;
}>;


/**
 * Only the channelId is selected, so a direct conversation has no reservation status or empty flag
 * to act on.
 */
export type OpenDirectChannelMutation = { __typename?: 'Mutation', openDirectConversation?: { __typename?: 'OpenDirectConversationResult', channelId?: string | null } | null };


/**
 * The cast through unknown switches off the compiler's check of this object against the two types.
 * A field added to the selection but not to the result type, or the other way round, goes
 * unnoticed until it is read at run time.
 */
export const GetUserBreederContactDetailsDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetUserBreederContactDetails"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"petId"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getUserBreederContactDetails"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}},{"kind":"Argument","name":{"kind":"Name","value":"listingId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}}},{"kind":"Argument","name":{"kind":"Name","value":"petId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"petId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"availability"}},{"kind":"Field","name":{"kind":"Name","value":"notAvailableOnSundays"}},{"kind":"Field","name":{"kind":"Name","value":"phoneNumbers"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"number"}},{"kind":"Field","name":{"kind":"Name","value":"countryCode"}},{"kind":"Field","name":{"kind":"Name","value":"extension"}},{"kind":"Field","name":{"kind":"Name","value":"image"}},{"kind":"Field","name":{"kind":"Name","value":"preferredContactMethod"}}]}}]}}]}}]} as unknown as DocumentNode<GetUserBreederContactDetailsQuery, GetUserBreederContactDetailsQueryVariables>;
/**
 * The operation is called OpenListingChannel but its field is openListingConversation, and the
 * field is the key under which the answer is found in data.
 */
export const OpenListingChannelDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"OpenListingChannel"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"OpenListingConversationInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"openListingConversation"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"channelId"}},{"kind":"Field","name":{"kind":"Name","value":"petReservationStatus"}},{"kind":"Field","name":{"kind":"Name","value":"isChannelEmpty"}}]}}]}}]} as unknown as DocumentNode<OpenListingChannelMutation, OpenListingChannelMutationVariables>;
/**
 * As above, the answer lies under the field name, openDirectConversation.
 */
export const OpenDirectChannelDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"OpenDirectChannel"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"OpenDirectConversationInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"openDirectConversation"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"channelId"}}]}}]}}]} as unknown as DocumentNode<OpenDirectChannelMutation, OpenDirectChannelMutationVariables>;
export const useGetUserBreederContactDetailsQuery = bindQuery(GetUserBreederContactDetailsDocument);
/**
 * Shares its document with the hook above, so a change to the selection reaches both.
 */
export const useGetUserBreederContactDetailsLazyQuery = bindLazyQuery(GetUserBreederContactDetailsDocument);
/**
 * Used by the channel opener and, as a fallback, by the hook that withdraws a reservation; a
 * change to its selection concerns both.
 */
export const useOpenListingChannelMutation = bindMutation(OpenListingChannelDocument);
export const useOpenDirectChannelMutation = bindMutation(OpenDirectChannelDocument);
