import type { ApolloClient, MaybeMasked, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import { useContext } from 'react';
import { ContextError } from '@/shared-common/ContextError';
import { attempt } from '../graphql/attempts';
import { watchSession } from '../session/watchSession';
import { watchRecord } from './recordChanges';
import { useCatchUp } from './useCatchUp';
import { SET_USER, type UserAction } from './userActions';
import { UserDispatchContext } from './userContexts';

export type UpdateHandlers = {
  onError?(error: unknown): void;
  // A method, so that a caller can name the one result it expects.
  onCompleted?(result: unknown): void;
};

type Options<TData> = {
  update?: UpdateHandlers;
  /** What the server's answer changes in the held user. */
  toAction: (data: TData) => UserAction | null | undefined;
  /** What the handler gets, if not the whole answer. */
  toResult?: (data: TData) => unknown;
};

/**
 * A mutation of the account: its answer goes into the held user, its failure to the handler and to the caller. What
 * people save goes through `useStoreSurely` as well, which finds out what a lost answer did.
 */
export const useAccountMutation = <TData, TVariables extends OperationVariables>(
  document: TypedDocumentNode<TData, TVariables>,
  { update, toAction, toResult }: Options<MaybeMasked<TData>>,
) => {
  const [execute, { loading }] = useMutation(document) as useMutation.ResultTuple<TData, TVariables>;
  const dispatch = useContext(UserDispatchContext);
  const catchUp = useCatchUp();

  const run = async (
    ...options: Parameters<typeof execute>
  ): Promise<ApolloClient.MutateResult<MaybeMasked<TData>>> => {
    const isCurrent = watchSession();
    const isLatest = watchRecord();
    const result = await attempt(document, () => execute(...options)).catch((error) => {
      if (isCurrent()) update?.onError?.(error);
      throw error;
    });
    if (!dispatch) throw new ContextError('Missing UserDispatchContext');
    const { data } = result;
    if (!data || !isCurrent()) return result;
    const action = toAction(data);
    // It may lack what another change has stored meanwhile.
    if (action?.type === SET_USER && !isLatest()) await catchUp();
    else if (action) dispatch(action);
    update?.onCompleted?.(toResult ? toResult(data) : data);
    return result;
  };
  return [run, loading] as const;
};
