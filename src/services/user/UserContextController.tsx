import { useApolloClient } from '@apollo/client/react';
import { type PropsWithChildren, useEffect, useEffectEvent, useReducer, useRef } from 'react';
import { logger } from '../logger/logger';
import { makeRetries } from '../network/makeRetries';
import { MobileAuthTokenStorage } from '../session/MobileAuthTokenStorage';
import { useAuth } from '../session/useAuth';
import { watchSession } from '../session/watchSession';
import { fetchUser } from './fetchUser';
import type { MinimalUserFragment } from './user.generated';
import { setUser, setUserLoading, type UserAction } from './userActions';
import { UserDispatchContext, UserStateContext } from './userContexts';
import { type UserState, userReducer } from './userReducer';

type Props = PropsWithChildren<{ onCompleted?: (me?: MinimalUserFragment) => void }>;

/** A refused action must not take the app down: no error boundary stands above this. */
const carefulReducer = (state: UserState, action: UserAction) => {
  try {
    return userReducer(state, action);
  } catch (error) {
    logger.recordError(error, 'UserError');
    return state;
  }
};

/** Holds the signed-in user: loaded when a session begins, dropped when it ends. */
export const UserContextController = ({ children, onCompleted }: Props) => {
  const [state, dispatch] = useReducer(carefulReducer, { isLoading: true });
  const { isAuthorized } = useAuth();
  const client = useApolloClient();
  const retryLater = useRef(makeRetries());

  const load = useEffectEvent(async () => {
    const isCurrent = watchSession();
    dispatch(setUserLoading(true));
    // The request chain deals with refusals; what fails otherwise is tried again below.
    const answer = await fetchUser(client).then(
      (me) => ({ me }),
      () => undefined,
    );
    if (!isCurrent()) return;
    if (answer?.me) dispatch(setUser(answer.me));
    if (answer) onCompleted?.(answer.me);
    dispatch(setUserLoading(false));
  });

  useEffect(() => {
    if (!isAuthorized) {
      dispatch(setUser());
      dispatch(setUserLoading(false));
      return;
    }
    retryLater.current = makeRetries();
    load();
    const storage = MobileAuthTokenStorage.getInstance();
    let isCurrent = watchSession();
    const followNextUser = storage.addUpdateEventListener(() => {
      if (isCurrent() || !storage.getAuthToken()) return;
      isCurrent = watchSession();
      dispatch(setUser());
      load();
    });
    return () => storage.removeUpdateEventListener(followNextUser);
  }, [isAuthorized]);

  const isMissing = isAuthorized && !state.isLoading && !state.user;
  useEffect(() => (isMissing ? retryLater.current(() => load()) : undefined), [isMissing]);

  return (
    <UserStateContext value={state}>
      <UserDispatchContext value={dispatch}>{children}</UserDispatchContext>
    </UserStateContext>
  );
};
