import * as Types from '../../shared-common/schema.generated';

import { bindQuery, bindLazyQuery } from '@/services/graphql/bindHooks';
import { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
export type GetStreamChatTokenQueryVariables = Types.Exact<{
  input: Types.GetAccessTokenInput;
}>;


export type GetStreamChatTokenQuery = { __typename?: 'Query', getAccessToken?: { __typename?: 'StreamChatAccessToken', accessToken?: string | null } | null };


export const GetStreamChatTokenDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetStreamChatToken"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"GetAccessTokenInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getAccessToken"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"accessToken"}}]}}]}}]} as unknown as DocumentNode<GetStreamChatTokenQuery, GetStreamChatTokenQueryVariables>;
export const useGetStreamChatTokenQuery = bindQuery(GetStreamChatTokenDocument);
export const useGetStreamChatTokenLazyQuery = bindLazyQuery(GetStreamChatTokenDocument);