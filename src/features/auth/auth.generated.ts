/*
 * Turns the GraphQL operations for signing in, registering and activating an account into typed
 * hooks. An operation passes through three layers: types for its variables and its answer, a
 * document that holds it as already parsed data, and a hook made by binding that document. The
 * document's cast carries both types to the bind helper. The compiler doesn't compare a document
 * with its types, so a field has to be added to the answer type and to the selection alike: in the
 * type alone it would compile and arrive as undefined.
 */
import * as Types from '../../shared-common/schema.generated';

import { bindQuery, bindLazyQuery, bindMutation } from '@/services/graphql/bindHooks';
import { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
export type LoginWithOtpMutationVariables = Types.Exact<{
  email: Types.Scalars['String']['input'];
}>;


/**
 * Null can come at two depths, the field itself or the token in it, so an answer without errors
 * may still hold no token. Test for the token before opening the code step, whose parameters
 * require one. `__typename` is optional because the document doesn't select it.
 */
export type LoginWithOtpMutation = { __typename?: 'Mutation', loginWithOtp?: { __typename?: 'LoginWithOtpResult', otpVerificationToken?: string | null } | null };

export type VerifyAuthOtpCodeMutationVariables = Types.Exact<{
  /**
   * All that the server needs travels in one input object typed by the shared schema, so a new
   * input field changes neither this type nor the document.
   */
  input: Types.VerifyAuthOtpCodeInput;
}>;


/**
 * One answer serves several outcomes: a pair of tokens, a registration token with
 * `requiresSignup`, or a second step with its own token. With every field nullable, the type rules
 * out no mixture, such as an access token without a refresh token, so the reader has to check that
 * the fields of an outcome came together.
 */
export type VerifyAuthOtpCodeMutation = { __typename?: 'Mutation', verifyAuthOtpCode?: { __typename?: 'VerifyAuthOtpCodeResult', requiresSignup?: boolean | null, registrationToken?: string | null, twoFAFlow?: Types.TwoFactorAuthType | null, twoFAVerificationToken?: string | null, accessToken?: { __typename?: 'Token', token?: string | null } | null, refreshToken?: { __typename?: 'Token', token?: string | null } | null } | null };

export type RegisterUserWithTokenAndSocialMutationVariables = Types.Exact<{
  input: Types.RegisterUserWithTokenAndSocialInput;
}>;


/**
 * Has the same shape as the answer of `registerUser`, down to the `RegisterUserResult` type name,
 * so code that reads one can read the other. Each token sits in an object of its own that may be
 * null, hence two null checks per token.
 */
export type RegisterUserWithTokenAndSocialMutation = { __typename?: 'Mutation', registerUserWithTokenAndSocial?: { __typename?: 'RegisterUserResult', email?: string | null, accessToken?: { __typename?: 'Token', token?: string | null } | null, refreshToken?: { __typename?: 'Token', token?: string | null } | null } | null };

export type RegisterUserMutationVariables = Types.Exact<{
  input: Types.RegisterUserInput;
}>;


export type RegisterUserMutation = { __typename?: 'Mutation', registerUser?: { __typename?: 'RegisterUserResult', email?: string | null, accessToken?: { __typename?: 'Token', token?: string | null } | null, refreshToken?: { __typename?: 'Token', token?: string | null } | null } | null };

/**
 * An index signature of `never` means no variables at all: passing a key with a value is a type
 * error.
 */
export type AmIFullyRegisteredQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * `id` can't be null once `me` is there, so what this answer tells is whether `me` came back.
 */
export type AmIFullyRegisteredQuery = { __typename?: 'Query', me?: { __typename?: 'User', id: string } | null };

export type ActivateUserMutationVariables = Types.Exact<{
  token: Types.Scalars['String']['input'];
}>;


/**
 * A bare boolean that may also be null or absent: a plain truth test treats those like false,
 * while a comparison with false would miss them.
 */
export type ActivateUserMutation = { __typename?: 'Mutation', activateUser?: boolean | null };

export type ResendActivationLinkMutationVariables = Types.Exact<{
  email: Types.Scalars['String']['input'];
  /**
   * May be left out or null, unlike `email`. The document agrees, declaring this variable as a
   * plain `String` and `email` as a non-null one.
   */
  redirectUrl?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type ResendActivationLinkMutation = { __typename?: 'Mutation', resendActivationLink?: boolean | null };


/**
 * The operation is stored as a syntax tree, so no query text has to be parsed at run time. Going
 * through `unknown` switches off the check of this literal against the document type. The
 * `NonNullType` around `String` makes `email` required: the server refuses the request before
 * running the field if it is missing or null.
 */
export const LoginWithOtpDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"LoginWithOtp"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"email"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"loginWithOtp"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"email"},"value":{"kind":"Variable","name":{"kind":"Name","value":"email"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"otpVerificationToken"}}]}}]}}]} as unknown as DocumentNode<LoginWithOtpMutation, LoginWithOtpMutationVariables>;
/**
 * `accessToken` and `refreshToken` are objects, so each needs its own selection of `token`. The
 * remaining fields are scalars or an enum and must have none. An outcome can be told only from
 * what is selected here, so dropping a field such as `twoFAVerificationToken` would leave its
 * outcome without the token it needs.
 */
export const VerifyAuthOtpCodeDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"VerifyAuthOtpCode"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"VerifyAuthOtpCodeInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"verifyAuthOtpCode"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"accessToken"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"token"}}]}},{"kind":"Field","name":{"kind":"Name","value":"refreshToken"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"token"}}]}},{"kind":"Field","name":{"kind":"Name","value":"requiresSignup"}},{"kind":"Field","name":{"kind":"Name","value":"registrationToken"}},{"kind":"Field","name":{"kind":"Name","value":"twoFAFlow"}},{"kind":"Field","name":{"kind":"Name","value":"twoFAVerificationToken"}}]}}]}}]} as unknown as DocumentNode<VerifyAuthOtpCodeMutation, VerifyAuthOtpCodeMutationVariables>;
/**
 * Selects the same fields as `RegisterUserDocument`; the two differ in the mutation called and in
 * the input type. Keep the selections alike as long as callers read both answers in the same way.
 */
export const RegisterUserWithTokenAndSocialDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"RegisterUserWithTokenAndSocial"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"RegisterUserWithTokenAndSocialInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"registerUserWithTokenAndSocial"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"email"}},{"kind":"Field","name":{"kind":"Name","value":"accessToken"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"token"}}]}},{"kind":"Field","name":{"kind":"Name","value":"refreshToken"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"token"}}]}}]}}]}}]} as unknown as DocumentNode<RegisterUserWithTokenAndSocialMutation, RegisterUserWithTokenAndSocialMutationVariables>;
export const RegisterUserDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"RegisterUser"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"RegisterUserInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"registerUser"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"email"}},{"kind":"Field","name":{"kind":"Name","value":"accessToken"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"token"}}]}},{"kind":"Field","name":{"kind":"Name","value":"refreshToken"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"token"}}]}}]}}]}}]} as unknown as DocumentNode<RegisterUserMutation, RegisterUserMutationVariables>;
/**
 * There are no variable definitions, in line with the empty variables type. Only `id` is asked
 * for, the least that a selection on `me` can hold here.
 */
export const AmIFullyRegisteredDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"AmIFullyRegistered"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"me"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}}]}}]}}]} as unknown as DocumentNode<AmIFullyRegisteredQuery, AmIFullyRegisteredQueryVariables>;
/**
 * `activateUser` returns a boolean, which is a leaf in GraphQL, so the field carries no selection.
 * Adding one would make the request invalid.
 */
export const ActivateUserDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ActivateUser"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"token"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"activateUser"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"token"},"value":{"kind":"Variable","name":{"kind":"Name","value":"token"}}}]}]}}]} as unknown as DocumentNode<ActivateUserMutation, ActivateUserMutationVariables>;
/**
 * `redirectUrl` lacks the `NonNullType` wrapper. By the rules of GraphQL, leaving the variable out
 * also leaves out the argument, which a server can tell from an explicit null.
 */
export const ResendActivationLinkDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ResendActivationLink"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"email"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"redirectUrl"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"resendActivationLink"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"email"},"value":{"kind":"Variable","name":{"kind":"Name","value":"email"}}},{"kind":"Argument","name":{"kind":"Name","value":"redirectUrl"},"value":{"kind":"Variable","name":{"kind":"Name","value":"redirectUrl"}}}]}]}}]} as unknown as DocumentNode<ResendActivationLinkMutation, ResendActivationLinkMutationVariables>;
/**
 * Binding happens once, when the module loads and outside any component, so the hook stays the
 * same function from render to render.
 */
export const useLoginWithOtpMutation = bindMutation(LoginWithOtpDocument);
export const useVerifyAuthOtpCodeMutation = bindMutation(VerifyAuthOtpCodeDocument);
export const useRegisterUserWithTokenAndSocialMutation = bindMutation(RegisterUserWithTokenAndSocialDocument);
export const useRegisterUserMutation = bindMutation(RegisterUserDocument);
/**
 * This hook and the lazy one below share a document, so a change to its selection or its types
 * reaches both.
 */
export const useAmIFullyRegisteredQuery = bindQuery(AmIFullyRegisteredDocument);
export const useAmIFullyRegisteredLazyQuery = bindLazyQuery(AmIFullyRegisteredDocument);
export const useActivateUserMutation = bindMutation(ActivateUserDocument);
export const useResendActivationLinkMutation = bindMutation(ResendActivationLinkDocument);
