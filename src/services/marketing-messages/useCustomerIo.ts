import { useEffect } from 'react';
import { useUserFromToken } from '@/services/session/userFromToken';
import { identifyTokenUser, reidentifyUser } from './reidentifyUser';

/** Identifies the token's user at first and whenever it is another one. */
export const useCustomerIo = () => {
  const userId = useUserFromToken()?.id;

  useEffect(() => {
    if (userId) identifyTokenUser();
  }, [userId]);

  return { reidentifyUser };
};
