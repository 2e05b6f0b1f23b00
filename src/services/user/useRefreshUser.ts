import { useApolloClient } from '@apollo/client/react';
import { useContext } from 'react';
import { ContextError } from '@/shared-common/ContextError';
import { watchSession } from '../session/watchSession';
import { fetchUser } from './fetchUser';
import { setUser } from './userActions';
import { UserDispatchContext } from './userContexts';

/** Reads the record anew for every screen. Yields it as it is on the server now. */
export const useRefreshUser = () => {
  const dispatch = useContext(UserDispatchContext);
  const client = useApolloClient();
  return async () => {
    if (!dispatch) throw new ContextError('Missing UserDispatchContext');
    const isCurrent = watchSession();
    const me = await fetchUser(client);
    if (!me || !isCurrent()) return undefined;
    dispatch(setUser(me));
    return me;
  };
};
