import * as Types from '../../../shared-common/schema.generated';

import { bindQuery, bindLazyQuery } from '@/services/graphql/bindHooks';
import { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
export type GetMyStreamChatUserInformationQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetMyStreamChatUserInformationQuery = { __typename?: 'Query', getMyInformation?: { __typename?: 'User', id: string, generalInformations?: { __typename?: 'UserGeneralInformations', firstName?: string | null } | null, profileImage?: { __typename?: 'Image', id: string, originalImage?: string | null } | null } | null };


export const GetMyStreamChatUserInformationDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetMyStreamChatUserInformation"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getMyInformation"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"generalInformations"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"firstName"}}]}},{"kind":"Field","name":{"kind":"Name","value":"profileImage"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"originalImage"}}]}}]}}]}}]} as unknown as DocumentNode<GetMyStreamChatUserInformationQuery, GetMyStreamChatUserInformationQueryVariables>;
export const useGetMyStreamChatUserInformationQuery = bindQuery(GetMyStreamChatUserInformationDocument);
export const useGetMyStreamChatUserInformationLazyQuery = bindLazyQuery(GetMyStreamChatUserInformationDocument);