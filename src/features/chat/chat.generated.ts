import * as Types from '../../shared-common/schema.generated';

import { bindQuery, bindLazyQuery, bindMutation } from '@/services/graphql/bindHooks';
import { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
export type GetStreamChatTokenQueryVariables = Types.Exact<{
  input: Types.GetAccessTokenInput;
}>;


export type GetStreamChatTokenQuery = { __typename?: 'Query', getAccessToken?: { __typename?: 'StreamChatAccessToken', accessToken?: string | null } | null };

export type UpdateChannelPetContextMutationVariables = Types.Exact<{
  input: Types.UpdateChannelPetContextInput;
}>;


export type UpdateChannelPetContextMutation = { __typename?: 'Mutation', updateChannelPetContext?: { __typename?: 'UpdateChannelPetContextResult', channelId?: string | null, petIds?: Array<string> | null } | null };

export type SendPetContextAdminMessageMutationVariables = Types.Exact<{
  input: Types.PetContextAdminMessageInput;
}>;


export type SendPetContextAdminMessageMutation = { __typename?: 'Mutation', sendPetContextAdminMessage?: boolean | null };

export type MarkAwarenessPromptShownMutationVariables = Types.Exact<{
  input: Types.AwarenessPromptInput;
}>;


export type MarkAwarenessPromptShownMutation = { __typename?: 'Mutation', markAwarenessPromptShown?: boolean | null };

export type DismissAwarenessPromptMutationVariables = Types.Exact<{
  input: Types.AwarenessPromptInput;
}>;


export type DismissAwarenessPromptMutation = { __typename?: 'Mutation', dismissAwarenessPrompt?: boolean | null };

export type AwarenessPromptCtaClickedMutationVariables = Types.Exact<{
  input: Types.AwarenessPromptInput;
}>;


export type AwarenessPromptCtaClickedMutation = { __typename?: 'Mutation', awarenessPromptCtaClicked?: boolean | null };


export const GetStreamChatTokenDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetStreamChatToken"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"GetAccessTokenInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getAccessToken"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"accessToken"}}]}}]}}]} as unknown as DocumentNode<GetStreamChatTokenQuery, GetStreamChatTokenQueryVariables>;
export const UpdateChannelPetContextDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"UpdateChannelPetContext"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"UpdateChannelPetContextInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"updateChannelPetContext"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"channelId"}},{"kind":"Field","name":{"kind":"Name","value":"petIds"}}]}}]}}]} as unknown as DocumentNode<UpdateChannelPetContextMutation, UpdateChannelPetContextMutationVariables>;
export const SendPetContextAdminMessageDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"SendPetContextAdminMessage"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"PetContextAdminMessageInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"sendPetContextAdminMessage"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}}]} as unknown as DocumentNode<SendPetContextAdminMessageMutation, SendPetContextAdminMessageMutationVariables>;
export const MarkAwarenessPromptShownDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"MarkAwarenessPromptShown"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"AwarenessPromptInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"markAwarenessPromptShown"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}}]} as unknown as DocumentNode<MarkAwarenessPromptShownMutation, MarkAwarenessPromptShownMutationVariables>;
export const DismissAwarenessPromptDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"DismissAwarenessPrompt"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"AwarenessPromptInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"dismissAwarenessPrompt"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}}]} as unknown as DocumentNode<DismissAwarenessPromptMutation, DismissAwarenessPromptMutationVariables>;
export const AwarenessPromptCtaClickedDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"AwarenessPromptCtaClicked"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"AwarenessPromptInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"awarenessPromptCtaClicked"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}}]} as unknown as DocumentNode<AwarenessPromptCtaClickedMutation, AwarenessPromptCtaClickedMutationVariables>;
export const useGetStreamChatTokenQuery = bindQuery(GetStreamChatTokenDocument);
export const useGetStreamChatTokenLazyQuery = bindLazyQuery(GetStreamChatTokenDocument);
export const useUpdateChannelPetContextMutation = bindMutation(UpdateChannelPetContextDocument);
export const useSendPetContextAdminMessageMutation = bindMutation(SendPetContextAdminMessageDocument);
export const useMarkAwarenessPromptShownMutation = bindMutation(MarkAwarenessPromptShownDocument);
export const useDismissAwarenessPromptMutation = bindMutation(DismissAwarenessPromptDocument);
export const useAwarenessPromptCtaClickedMutation = bindMutation(AwarenessPromptCtaClickedDocument);