import { useContext, useEffect } from 'react';
import { surveys } from '@/platform/surveys';
import { UserStateContext } from '@/services/user/userContexts';

/** Tells the in-app surveys who answers them. */
export const SurvicateUserContextUpdater = () => {
  const { user } = useContext(UserStateContext);
  const userId = user?.id;
  const userEmail = user?.contactDetails?.email;

  useEffect(() => {
    if (!userId || !userEmail) return;
    surveys.setUserTrait('userId', userId);
    surveys.setUserTrait('userEmail', userEmail);
  }, [userId, userEmail]);

  return null;
};
