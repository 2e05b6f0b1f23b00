/*
 * Hands out the auth state's dispatch, and throws where no provider stands above.
 */
import { useContext } from 'react';
import { AuthDispatchContext } from '@/services/session/authState';

export const useAuthDispatch = () => {
  const dispatch = useContext(AuthDispatchContext);
  if (!dispatch) throw new Error('Missing AuthDispatchContext');
  return dispatch;
};
