import { useContext } from 'react';
import { AuthStateContext } from './authState';

/** Hands the action through: callers look at `isAuthorized` themselves. */
const requireAuth =
  <TResult>(action: () => TResult, ..._ignored: unknown[]) =>
  () =>
    action();

export const useAuth = () => {
  const { isAuthorized, isAuthorizing } = useContext(AuthStateContext);
  return { isAuthorized, isAuthorizing, requireAuth };
};
