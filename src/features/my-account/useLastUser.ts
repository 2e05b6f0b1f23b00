import { useContext, useState } from 'react';
import { UserStateContext } from '@/services/user/userContexts';

/** The signed-in user, or the last one: whoever has to sign in again finds the forms as they were left. */
export const useLastUser = () => {
  const { user } = useContext(UserStateContext);
  const [lastUser, setLastUser] = useState(user);
  if (user && user !== lastUser) setLastUser(user);
  return lastUser;
};
