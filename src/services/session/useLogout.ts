import { useContext } from 'react';
import { AuthDispatchContext, setUnauthorized } from './authState';
import { endSession } from './endSession';
import { forgetLastPerson } from './person';

/** Returns the app's one way to sign out. It rejects with the first failure, after all is done. */
export const useLogout = () => {
  const dispatch = useContext(AuthDispatchContext);
  /** What the server asked for leaves the person's search and pages to them: they may sign in again. */
  return async ({ isByHand = true } = {}) => {
    if (!dispatch) throw new Error('Missing AuthDispatchContext');
    const ended = endSession();
    if (isByHand) forgetLastPerson();
    await ended.finally(() => dispatch(setUnauthorized()));
  };
};
