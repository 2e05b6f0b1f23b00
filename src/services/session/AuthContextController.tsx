import { type PropsWithChildren, useEffect, useReducer } from 'react';
import {
  AuthDispatchContext,
  AuthStateContext,
  authReducer,
  initialAuthState,
  updateTokens,
} from './authState';
import { MobileAuthTokenStorage } from './MobileAuthTokenStorage';

/** Whether someone is signed in: follows the held token pair. */
export const AuthContextController = ({ children }: PropsWithChildren) => {
  const storage = MobileAuthTokenStorage.getInstance();
  const [state, dispatch] = useReducer(authReducer, storage.getAuthToken(), initialAuthState);

  useEffect(() => {
    const follow = () => dispatch(updateTokens(storage.getAuthToken()));
    storage.addUpdateEventListener(follow);
    // The restore may have ended between the first drawing and now.
    if (storage.getAuthToken()) follow();
    return () => storage.removeUpdateEventListener(follow);
  }, [storage]);

  return (
    <AuthStateContext value={state}>
      <AuthDispatchContext value={dispatch}>{children}</AuthDispatchContext>
    </AuthStateContext>
  );
};
