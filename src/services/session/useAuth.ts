/** The auth state. `requireAuth` hands the action through. */
export const useAuth = () => ({
  isAuthorized: false,
  isAuthorizing: false,
  requireAuth:
    <TResult>(action: () => TResult) =>
    () =>
      action(),
});
