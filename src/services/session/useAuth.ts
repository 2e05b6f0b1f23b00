import { useContext } from 'react';
import { AuthStateContext } from './authState';

/** The auth state. `requireAuth` hands the action through: callers look at `isAuthorized` themselves. */
export const useAuth = () => ({
  ...useContext(AuthStateContext),
  requireAuth:
    <TResult>(action: () => TResult, ..._ignored: unknown[]) =>
    () =>
      action(),
});
