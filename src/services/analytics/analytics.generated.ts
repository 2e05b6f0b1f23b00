import * as Types from '../../shared-common/schema.generated';

import { bindQuery, bindLazyQuery, bindMutation } from '@/services/graphql/bindHooks';
import { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
export type GetMyIdVerificationQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetMyIdVerificationQuery = { __typename?: 'Query', getMyIdVerification?: { __typename?: 'MyIdVerification', status?: Types.MyIdVerificationStatus | null, updatedAt?: string | null } | null };

export type GetUserPropertiesQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetUserPropertiesQuery = { __typename?: 'Query', getMyInformation?: { __typename?: 'User', id: string, isTopBreeder?: boolean | null, isKYCVerified?: boolean | null, soldListings?: number | null, generalInformations?: { __typename?: 'UserGeneralInformations', userType?: { __typename?: 'UserAccountType', type?: Types.UserTypeEnum | null } | null } | null } | null };

export type SendAnalyticsEventMutationVariables = Types.Exact<{
  input: Types.SendAnalyticsInput;
}>;


export type SendAnalyticsEventMutation = { __typename?: 'Mutation', sendAnalytics?: boolean | null };


export const GetMyIdVerificationDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetMyIdVerification"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getMyIdVerification"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"status"}},{"kind":"Field","name":{"kind":"Name","value":"updatedAt"}}]}}]}}]} as unknown as DocumentNode<GetMyIdVerificationQuery, GetMyIdVerificationQueryVariables>;
export const GetUserPropertiesDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetUserProperties"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getMyInformation"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"isTopBreeder"}},{"kind":"Field","name":{"kind":"Name","value":"isKYCVerified"}},{"kind":"Field","name":{"kind":"Name","value":"soldListings"}},{"kind":"Field","name":{"kind":"Name","value":"generalInformations"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"userType"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"type"}}]}}]}}]}}]}}]} as unknown as DocumentNode<GetUserPropertiesQuery, GetUserPropertiesQueryVariables>;
export const SendAnalyticsEventDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"SendAnalyticsEvent"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"SendAnalyticsInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"sendAnalytics"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}}]} as unknown as DocumentNode<SendAnalyticsEventMutation, SendAnalyticsEventMutationVariables>;
export const useGetMyIdVerificationQuery = bindQuery(GetMyIdVerificationDocument);
export const useGetMyIdVerificationLazyQuery = bindLazyQuery(GetMyIdVerificationDocument);
export const useGetUserPropertiesQuery = bindQuery(GetUserPropertiesDocument);
export const useGetUserPropertiesLazyQuery = bindLazyQuery(GetUserPropertiesDocument);
export const useSendAnalyticsEventMutation = bindMutation(SendAnalyticsEventDocument);