import { useState } from 'react';
import { useAuth } from '@/services/session/useAuth';
import { useSessionRestored } from '@/services/session/useSessionRestored';

/** A search before the restore would be answered for a stranger, with every heart empty. */
export const SESSION_PATIENCE = 10_000;

/** Counts how often someone signed in or out since the first search, which the restored session belongs to. */
export const useSignInChanges = () => {
  const { isAuthorized } = useAuth();
  const isSessionKnown = useSessionRestored(SESSION_PATIENCE);
  const [state, setState] = useState({ isAuthorized, changes: 0 });
  if (state.isAuthorized !== isAuthorized)
    setState({ isAuthorized, changes: state.changes + (isSessionKnown ? 1 : 0) });
  return state.changes;
};
