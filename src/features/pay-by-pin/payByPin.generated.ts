import * as Types from '../../shared-common/schema.generated';

import { bindQuery, bindLazyQuery, bindMutation } from '@/services/graphql/bindHooks';
import { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
export type VerifyPaymentPinMutationVariables = Types.Exact<{
  input: Types.VerifyPaymentPinInput;
}>;


export type VerifyPaymentPinMutation = { __typename?: 'Mutation', verifyPaymentPin?: boolean | null };

export type CreatePayByPinPaymentMutationVariables = Types.Exact<{
  input: Types.CreatePayByPinPaymentInput;
}>;


export type CreatePayByPinPaymentMutation = { __typename?: 'Mutation', createPayByPinPayment?: { __typename?: 'PayByPinPayment', id: string } | null };

export type GetMyContactInformationQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetMyContactInformationQuery = { __typename?: 'Query', getMyContactInformation?: { __typename?: 'MyContactInformation', address?: string | null, phoneNumbers?: Array<{ __typename?: 'UserPhoneNumber', number?: string | null, countryCode?: string | null, extension?: string | null, preferredContactMethod?: Types.PreferredContactMethod | null }> | null } | null };

export type AddMyContactInformationMutationVariables = Types.Exact<{
  input: Types.MyContactInformationInput;
}>;


export type AddMyContactInformationMutation = { __typename?: 'Mutation', addMyContactInformation?: boolean | null };

export type CreatePayByPinPaymentIntentMobileMutationVariables = Types.Exact<{
  input: Types.CreatePayByPinPaymentIntentInput;
}>;


export type CreatePayByPinPaymentIntentMobileMutation = { __typename?: 'Mutation', createPayByPinPaymentIntent?: { __typename?: 'PayByPinPaymentIntent', token?: string | null, publishableKey?: string | null, petName?: string | null, amount?: { __typename?: 'PayByPinPaymentIntentAmount', deposit?: number | null, balance?: number | null, fee?: number | null, total?: number | null, taxAmount?: number | null } | null, paymentItems?: Array<{ __typename?: 'PetPaymentPaymentItem', name?: string | null, amount?: number | null, group?: string | null, type?: Types.PetPaymentPaymentItemType | null }> | null } | null };


export const VerifyPaymentPinDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"VerifyPaymentPin"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"VerifyPaymentPinInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"verifyPaymentPin"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}}]} as unknown as DocumentNode<VerifyPaymentPinMutation, VerifyPaymentPinMutationVariables>;
export const CreatePayByPinPaymentDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"CreatePayByPinPayment"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"CreatePayByPinPaymentInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createPayByPinPayment"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}}]}}]}}]} as unknown as DocumentNode<CreatePayByPinPaymentMutation, CreatePayByPinPaymentMutationVariables>;
export const GetMyContactInformationDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetMyContactInformation"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getMyContactInformation"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"address"}},{"kind":"Field","name":{"kind":"Name","value":"phoneNumbers"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"number"}},{"kind":"Field","name":{"kind":"Name","value":"countryCode"}},{"kind":"Field","name":{"kind":"Name","value":"extension"}},{"kind":"Field","name":{"kind":"Name","value":"preferredContactMethod"}}]}}]}}]}}]} as unknown as DocumentNode<GetMyContactInformationQuery, GetMyContactInformationQueryVariables>;
export const AddMyContactInformationDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"AddMyContactInformation"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"MyContactInformationInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"addMyContactInformation"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}}]} as unknown as DocumentNode<AddMyContactInformationMutation, AddMyContactInformationMutationVariables>;
export const CreatePayByPinPaymentIntentMobileDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"CreatePayByPinPaymentIntentMobile"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"CreatePayByPinPaymentIntentInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createPayByPinPaymentIntent"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"token"}},{"kind":"Field","name":{"kind":"Name","value":"publishableKey"}},{"kind":"Field","name":{"kind":"Name","value":"petName"}},{"kind":"Field","name":{"kind":"Name","value":"amount"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"deposit"}},{"kind":"Field","name":{"kind":"Name","value":"balance"}},{"kind":"Field","name":{"kind":"Name","value":"fee"}},{"kind":"Field","name":{"kind":"Name","value":"total"}},{"kind":"Field","name":{"kind":"Name","value":"taxAmount"}}]}},{"kind":"Field","name":{"kind":"Name","value":"paymentItems"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"amount"}},{"kind":"Field","name":{"kind":"Name","value":"group"}},{"kind":"Field","name":{"kind":"Name","value":"type"}}]}}]}}]}}]} as unknown as DocumentNode<CreatePayByPinPaymentIntentMobileMutation, CreatePayByPinPaymentIntentMobileMutationVariables>;
export const useVerifyPaymentPinMutation = bindMutation(VerifyPaymentPinDocument);
export const useCreatePayByPinPaymentMutation = bindMutation(CreatePayByPinPaymentDocument);
export const useGetMyContactInformationQuery = bindQuery(GetMyContactInformationDocument);
export const useGetMyContactInformationLazyQuery = bindLazyQuery(GetMyContactInformationDocument);
export const useAddMyContactInformationMutation = bindMutation(AddMyContactInformationDocument);
export const useCreatePayByPinPaymentIntentMobileMutation = bindMutation(CreatePayByPinPaymentIntentMobileDocument);