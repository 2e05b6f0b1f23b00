import { useContext } from 'react';
import { AuthDispatchContext, setUnauthorized } from './authState';
import { endSession } from './endSession';
import { forgetLastPerson } from './person';

/** Returns the app's one way to sign out. It rejects with the first failure, after all is done. */
export const useLogout = () => {
  const dispatch = useContext(AuthDispatchContext);
  return async () => {
    if (!dispatch) throw new Error('Missing AuthDispatchContext');
    const ended = endSession();
    forgetLastPerson();
    await ended.finally(() => dispatch(setUnauthorized()));
  };
};
