import { useApolloClient } from '@apollo/client/react';
import { type PropsWithChildren, useEffect, useEffectEvent, useReducer } from 'react';
import { appState } from '@/platform/appState';
import { subscribeToNetwork } from '@/platform/network';
import { logger } from '../logger/logger';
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

  const load = useEffectEvent(async () => {
    const isCurrent = watchSession();
    dispatch(setUserLoading(true));
    // The request chain deals with refusals; without a network the fetch is made again below.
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
  useEffect(() => {
    if (!isMissing) return;
    const endings = [appState.onChange((next) => next === 'active' && load()), onNetworkReturn(() => load())];
    return () => {
      for (const end of endings) end();
    };
  }, [isMissing]);

  return (
    <UserStateContext value={state}>
      <UserDispatchContext value={dispatch}>{children}</UserDispatchContext>
    </UserStateContext>
  );
};

const onNetworkReturn = (listener: () => void) => {
  let wasOffline = false;
  return subscribeToNetwork(({ isConnected }) => {
    if (wasOffline && isConnected !== false) listener();
    wasOffline = isConnected === false;
  });
};
