import * as Types from '../../shared-common/schema.generated';

import { bindMutation } from '@/services/graphql/bindHooks';
import { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
export type ChatNegotiationRequestPaymentMutationVariables = Types.Exact<{
  input: Types.NegotiationInput;
}>;


export type ChatNegotiationRequestPaymentMutation = { __typename?: 'Mutation', requestNegotiation?: { __typename?: 'NegotiationResult', success?: boolean | null } | null };

export type ChatNegotiationAcceptPaymentMutationVariables = Types.Exact<{
  input: Types.NegotiationInput;
}>;


export type ChatNegotiationAcceptPaymentMutation = { __typename?: 'Mutation', acceptNegotiation?: { __typename?: 'NegotiationResult', success?: boolean | null } | null };

export type ChatNegotiationAwaitingKycMutationVariables = Types.Exact<{
  input: Types.NegotiationInput;
}>;


export type ChatNegotiationAwaitingKycMutation = { __typename?: 'Mutation', awaitingKycNegotiation?: { __typename?: 'NegotiationResult', success?: boolean | null } | null };

export type ChatNegotiationDeclineMutationVariables = Types.Exact<{
  input: Types.NegotiationInput;
}>;


export type ChatNegotiationDeclineMutation = { __typename?: 'Mutation', declineSellerNegotiation?: { __typename?: 'NegotiationResult', success?: boolean | null } | null };

export type ChatNegotiationWithdrawMutationVariables = Types.Exact<{
  input: Types.NegotiationInput;
}>;


export type ChatNegotiationWithdrawMutation = { __typename?: 'Mutation', withdrawNegotiation?: { __typename?: 'NegotiationResult', success?: boolean | null } | null };

export type ChatWithdrawNegotiationAndSwitchPetContextMutationVariables = Types.Exact<{
  input: Types.WithdrawNegotiationAndSwitchPetContextInput;
}>;


export type ChatWithdrawNegotiationAndSwitchPetContextMutation = { __typename?: 'Mutation', withdrawNegotiationAndSwitchPetContext?: { __typename?: 'WithdrawNegotiationAndSwitchPetContextResult', channelId?: string | null, petReservationStatus?: Types.PetReservationStatus | null } | null };


export const ChatNegotiationRequestPaymentDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ChatNegotiationRequestPayment"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"NegotiationInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"requestNegotiation"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}}]} as unknown as DocumentNode<ChatNegotiationRequestPaymentMutation, ChatNegotiationRequestPaymentMutationVariables>;
export const ChatNegotiationAcceptPaymentDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ChatNegotiationAcceptPayment"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"NegotiationInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"acceptNegotiation"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}}]} as unknown as DocumentNode<ChatNegotiationAcceptPaymentMutation, ChatNegotiationAcceptPaymentMutationVariables>;
export const ChatNegotiationAwaitingKycDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ChatNegotiationAwaitingKyc"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"NegotiationInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"awaitingKycNegotiation"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}}]} as unknown as DocumentNode<ChatNegotiationAwaitingKycMutation, ChatNegotiationAwaitingKycMutationVariables>;
export const ChatNegotiationDeclineDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ChatNegotiationDecline"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"NegotiationInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"declineSellerNegotiation"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}}]} as unknown as DocumentNode<ChatNegotiationDeclineMutation, ChatNegotiationDeclineMutationVariables>;
export const ChatNegotiationWithdrawDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ChatNegotiationWithdraw"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"NegotiationInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"withdrawNegotiation"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}}]} as unknown as DocumentNode<ChatNegotiationWithdrawMutation, ChatNegotiationWithdrawMutationVariables>;
export const ChatWithdrawNegotiationAndSwitchPetContextDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ChatWithdrawNegotiationAndSwitchPetContext"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"WithdrawNegotiationAndSwitchPetContextInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"withdrawNegotiationAndSwitchPetContext"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"channelId"}},{"kind":"Field","name":{"kind":"Name","value":"petReservationStatus"}}]}}]}}]} as unknown as DocumentNode<ChatWithdrawNegotiationAndSwitchPetContextMutation, ChatWithdrawNegotiationAndSwitchPetContextMutationVariables>;
export const useChatNegotiationRequestPaymentMutation = bindMutation(ChatNegotiationRequestPaymentDocument);
export const useChatNegotiationAcceptPaymentMutation = bindMutation(ChatNegotiationAcceptPaymentDocument);
export const useChatNegotiationAwaitingKycMutation = bindMutation(ChatNegotiationAwaitingKycDocument);
export const useChatNegotiationDeclineMutation = bindMutation(ChatNegotiationDeclineDocument);
export const useChatNegotiationWithdrawMutation = bindMutation(ChatNegotiationWithdrawDocument);
export const useChatWithdrawNegotiationAndSwitchPetContextMutation = bindMutation(ChatWithdrawNegotiationAndSwitchPetContextDocument);