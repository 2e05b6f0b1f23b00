import * as Types from '../../shared-common/schema.generated';

import { bindQuery, bindLazyQuery, bindMutation } from '@/services/graphql/bindHooks';
import { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
export type ConfirmPetPaymentTermsMutationVariables = Types.Exact<{
  petPaymentId: Types.Scalars['UUID']['input'];
}>;


export type ConfirmPetPaymentTermsMutation = { __typename?: 'Mutation', confirmPetPaymentTerms?: boolean | null };

export type CreatePetPaymentIntentV2MutationVariables = Types.Exact<{
  input: Types.CreatePetPaymentIntentV2Input;
}>;


export type CreatePetPaymentIntentV2Mutation = { __typename?: 'Mutation', createPetPaymentIntentV2?: { __typename?: 'PetPaymentIntentV2', paymentIntentType?: Types.PetPaymentIntentType | null, token?: string | null, totalPaymentAmount?: number | null, paymentItems?: Array<{ __typename?: 'PetPaymentPaymentItem', name?: string | null, amount?: number | null, group?: string | null, type?: Types.PetPaymentPaymentItemType | null }> | null, petPaymentAmount?: { __typename?: 'PetPaymentAmount', balance?: number | null, deposit?: number | null, fee?: number | null, total?: number | null } | null } | null };

export type GetPetPaymentParticipantQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetPetPaymentParticipantQuery = { __typename?: 'Query', getPetPaymentParticipant?: { __typename?: 'PetPaymentParticipant', id: string, userId?: string | null, externalId?: string | null, kycStatus?: Types.PetPaymentKycStatus | null } | null };

export type CreatePetPaymentSellerOnboardingMutationVariables = Types.Exact<{
  redirectPath: Types.Scalars['String']['input'];
  bankAccountDetails?: Types.InputMaybe<Types.CreatePetPaymentSellerOnboardingBankAccountDetailsInput>;
}>;


export type CreatePetPaymentSellerOnboardingMutation = { __typename?: 'Mutation', createPetPaymentSellerOnboarding?: { __typename?: 'PetPaymentSellerOnboarding', onboardingUrl?: string | null } | null };

export type GetUserBankAccountDetailsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetUserBankAccountDetailsQuery = { __typename?: 'Query', getUserBankAccountDetails?: Array<{ __typename?: 'UserBankAccountDetails', accountNumber?: string | null, routingNumber?: string | null }> | null };

export type UpdateUserBankAccountDetailsMutationVariables = Types.Exact<{
  input: Types.UserBankAccountDetailsInput;
}>;


export type UpdateUserBankAccountDetailsMutation = { __typename?: 'Mutation', updateUserBankAccountDetails?: { __typename?: 'UserBankAccountDetails', routingNumber?: string | null, accountNumber?: string | null } | null };

export type IsBreedEligibleForInsuranceQueryVariables = Types.Exact<{
  input: Types.IsBreedEligibleForInsuranceInput;
}>;


export type IsBreedEligibleForInsuranceQuery = { __typename?: 'Query', isBreedEligibleForInsurance?: { __typename?: 'BenefitEligibility', isEligible?: boolean | null, warning?: string | null } | null };

export type IsEligibleForPetPaymentBenefitQueryVariables = Types.Exact<{
  petPaymentId: Types.Scalars['UUID']['input'];
}>;


export type IsEligibleForPetPaymentBenefitQuery = { __typename?: 'Query', isEligibleForPetPaymentBenefit?: { __typename?: 'BenefitEligibility', isEligible?: boolean | null, warning?: string | null } | null };

export type GetPetPaymentQueryVariables = Types.Exact<{
  petPaymentId: Types.Scalars['UUID']['input'];
}>;


export type GetPetPaymentQuery = { __typename?: 'Query', getPetPayment?: { __typename?: 'PetPayment', chatConversationId?: string | null, state?: Types.PetPaymentStatus | null, depositAmount?: number | null, feeAmount?: number | null, feeIncludingVatAmount?: number | null, balanceAmount?: number | null, listingId?: string | null, numberOfPets?: number | null } | null };

export type PetPaymentActivatePetInsuranceMutationVariables = Types.Exact<{
  input: Types.PetPaymentActivatePetInsuranceInput;
}>;


export type PetPaymentActivatePetInsuranceMutation = { __typename?: 'Mutation', petPaymentActivatePetInsurance?: { __typename?: 'PetInsuranceActivation', activated?: boolean | null, warning?: string | null, pets?: Array<{ __typename?: 'PetInsurancePetActivation', activated?: boolean | null, petInsurance?: { __typename?: 'PetInsurance', policyNumber?: string | null } | null }> | null, petInsurance?: { __typename?: 'PetInsurance', policyNumber?: string | null, coverStartDate?: string | null, coverEndDate?: string | null, provider?: string | null } | null } | null };

export type GetListingDetailsForInsuranceQueryVariables = Types.Exact<{
  slug: Types.Scalars['String']['input'];
}>;


export type GetListingDetailsForInsuranceQuery = { __typename?: 'Query', getListingBySlug?: { __typename?: 'Listing', id: string, attributes: Array<{ __typename?: 'ListingAttribute', key?: string | null, value?: string | null } | null> } | null };

export type ChatNegotiationCompleteMutationVariables = Types.Exact<{
  input: Types.NegotiationInput;
}>;


export type ChatNegotiationCompleteMutation = { __typename?: 'Mutation', completeNegotiation?: { __typename?: 'NegotiationResult', success?: boolean | null } | null };


export const ConfirmPetPaymentTermsDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ConfirmPetPaymentTerms"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"petPaymentId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"UUID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"confirmPetPaymentTerms"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"petPaymentId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"petPaymentId"}}}]}]}}]} as unknown as DocumentNode<ConfirmPetPaymentTermsMutation, ConfirmPetPaymentTermsMutationVariables>;
export const CreatePetPaymentIntentV2Document = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"CreatePetPaymentIntentV2"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"CreatePetPaymentIntentV2Input"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createPetPaymentIntentV2"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"paymentIntentType"}},{"kind":"Field","name":{"kind":"Name","value":"token"}},{"kind":"Field","name":{"kind":"Name","value":"paymentItems"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"amount"}},{"kind":"Field","name":{"kind":"Name","value":"group"}},{"kind":"Field","name":{"kind":"Name","value":"type"}}]}},{"kind":"Field","name":{"kind":"Name","value":"totalPaymentAmount"}},{"kind":"Field","name":{"kind":"Name","value":"petPaymentAmount"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"balance"}},{"kind":"Field","name":{"kind":"Name","value":"deposit"}},{"kind":"Field","name":{"kind":"Name","value":"fee"}},{"kind":"Field","name":{"kind":"Name","value":"total"}}]}}]}}]}}]} as unknown as DocumentNode<CreatePetPaymentIntentV2Mutation, CreatePetPaymentIntentV2MutationVariables>;
export const GetPetPaymentParticipantDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetPetPaymentParticipant"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getPetPaymentParticipant"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"userId"}},{"kind":"Field","name":{"kind":"Name","value":"externalId"}},{"kind":"Field","name":{"kind":"Name","value":"kycStatus"}}]}}]}}]} as unknown as DocumentNode<GetPetPaymentParticipantQuery, GetPetPaymentParticipantQueryVariables>;
export const CreatePetPaymentSellerOnboardingDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"CreatePetPaymentSellerOnboarding"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"redirectPath"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"bankAccountDetails"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"CreatePetPaymentSellerOnboardingBankAccountDetailsInput"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createPetPaymentSellerOnboarding"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"redirectPath"},"value":{"kind":"Variable","name":{"kind":"Name","value":"redirectPath"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"bankAccountDetails"},"value":{"kind":"Variable","name":{"kind":"Name","value":"bankAccountDetails"}}}]}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"onboardingUrl"}}]}}]}}]} as unknown as DocumentNode<CreatePetPaymentSellerOnboardingMutation, CreatePetPaymentSellerOnboardingMutationVariables>;
export const GetUserBankAccountDetailsDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetUserBankAccountDetails"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getUserBankAccountDetails"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"accountNumber"}},{"kind":"Field","name":{"kind":"Name","value":"routingNumber"}}]}}]}}]} as unknown as DocumentNode<GetUserBankAccountDetailsQuery, GetUserBankAccountDetailsQueryVariables>;
export const UpdateUserBankAccountDetailsDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"UpdateUserBankAccountDetails"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"UserBankAccountDetailsInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"updateUserBankAccountDetails"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"routingNumber"}},{"kind":"Field","name":{"kind":"Name","value":"accountNumber"}}]}}]}}]} as unknown as DocumentNode<UpdateUserBankAccountDetailsMutation, UpdateUserBankAccountDetailsMutationVariables>;
export const IsBreedEligibleForInsuranceDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"isBreedEligibleForInsurance"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"IsBreedEligibleForInsuranceInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"isBreedEligibleForInsurance"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"isEligible"}},{"kind":"Field","name":{"kind":"Name","value":"warning"}}]}}]}}]} as unknown as DocumentNode<IsBreedEligibleForInsuranceQuery, IsBreedEligibleForInsuranceQueryVariables>;
export const IsEligibleForPetPaymentBenefitDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"IsEligibleForPetPaymentBenefit"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"petPaymentId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"UUID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"isEligibleForPetPaymentBenefit"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"petPaymentId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"petPaymentId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"isEligible"}},{"kind":"Field","name":{"kind":"Name","value":"warning"}}]}}]}}]} as unknown as DocumentNode<IsEligibleForPetPaymentBenefitQuery, IsEligibleForPetPaymentBenefitQueryVariables>;
export const GetPetPaymentDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetPetPayment"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"petPaymentId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"UUID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getPetPayment"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"petPaymentId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"petPaymentId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"chatConversationId"}},{"kind":"Field","name":{"kind":"Name","value":"state"}},{"kind":"Field","name":{"kind":"Name","value":"depositAmount"}},{"kind":"Field","name":{"kind":"Name","value":"feeAmount"}},{"kind":"Field","name":{"kind":"Name","value":"feeIncludingVatAmount"}},{"kind":"Field","name":{"kind":"Name","value":"balanceAmount"}},{"kind":"Field","name":{"kind":"Name","value":"listingId"}},{"kind":"Field","name":{"kind":"Name","value":"numberOfPets"}}]}}]}}]} as unknown as DocumentNode<GetPetPaymentQuery, GetPetPaymentQueryVariables>;
export const PetPaymentActivatePetInsuranceDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"petPaymentActivatePetInsurance"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"PetPaymentActivatePetInsuranceInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"petPaymentActivatePetInsurance"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"activated"}},{"kind":"Field","name":{"kind":"Name","value":"pets"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"activated"}},{"kind":"Field","name":{"kind":"Name","value":"petInsurance"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"policyNumber"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"petInsurance"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"policyNumber"}},{"kind":"Field","name":{"kind":"Name","value":"coverStartDate"}},{"kind":"Field","name":{"kind":"Name","value":"coverEndDate"}},{"kind":"Field","name":{"kind":"Name","value":"provider"}}]}},{"kind":"Field","name":{"kind":"Name","value":"warning"}}]}}]}}]} as unknown as DocumentNode<PetPaymentActivatePetInsuranceMutation, PetPaymentActivatePetInsuranceMutationVariables>;
export const GetListingDetailsForInsuranceDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetListingDetailsForInsurance"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"slug"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getListingBySlug"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"slug"},"value":{"kind":"Variable","name":{"kind":"Name","value":"slug"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"attributes"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"key"}},{"kind":"Field","name":{"kind":"Name","value":"value"}}]}}]}}]}}]} as unknown as DocumentNode<GetListingDetailsForInsuranceQuery, GetListingDetailsForInsuranceQueryVariables>;
export const ChatNegotiationCompleteDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ChatNegotiationComplete"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"NegotiationInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"completeNegotiation"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}}]} as unknown as DocumentNode<ChatNegotiationCompleteMutation, ChatNegotiationCompleteMutationVariables>;
export const useConfirmPetPaymentTermsMutation = bindMutation(ConfirmPetPaymentTermsDocument);
export const useCreatePetPaymentIntentV2Mutation = bindMutation(CreatePetPaymentIntentV2Document);
export const useGetPetPaymentParticipantQuery = bindQuery(GetPetPaymentParticipantDocument);
export const useGetPetPaymentParticipantLazyQuery = bindLazyQuery(GetPetPaymentParticipantDocument);
export const useCreatePetPaymentSellerOnboardingMutation = bindMutation(CreatePetPaymentSellerOnboardingDocument);
export const useGetUserBankAccountDetailsQuery = bindQuery(GetUserBankAccountDetailsDocument);
export const useGetUserBankAccountDetailsLazyQuery = bindLazyQuery(GetUserBankAccountDetailsDocument);
export const useUpdateUserBankAccountDetailsMutation = bindMutation(UpdateUserBankAccountDetailsDocument);
export const useIsBreedEligibleForInsuranceQuery = bindQuery(IsBreedEligibleForInsuranceDocument);
export const useIsBreedEligibleForInsuranceLazyQuery = bindLazyQuery(IsBreedEligibleForInsuranceDocument);
export const useIsEligibleForPetPaymentBenefitQuery = bindQuery(IsEligibleForPetPaymentBenefitDocument);
export const useIsEligibleForPetPaymentBenefitLazyQuery = bindLazyQuery(IsEligibleForPetPaymentBenefitDocument);
export const useGetPetPaymentQuery = bindQuery(GetPetPaymentDocument);
export const useGetPetPaymentLazyQuery = bindLazyQuery(GetPetPaymentDocument);
export const usePetPaymentActivatePetInsuranceMutation = bindMutation(PetPaymentActivatePetInsuranceDocument);
export const useGetListingDetailsForInsuranceQuery = bindQuery(GetListingDetailsForInsuranceDocument);
export const useGetListingDetailsForInsuranceLazyQuery = bindLazyQuery(GetListingDetailsForInsuranceDocument);
export const useChatNegotiationCompleteMutation = bindMutation(ChatNegotiationCompleteDocument);