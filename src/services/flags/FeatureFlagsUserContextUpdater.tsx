import { useContext, useEffect } from 'react';
import { UserStateContext } from '@/services/user/userContexts';
import { UnleashFeatureStorage } from './UnleashFeatureStorage';

/** Keeps the flags those of the current user. */
export const FeatureFlagsUserContextUpdater = () => {
  const { user } = useContext(UserStateContext);
  const userId = user?.id;
  const userEmail = user?.contactDetails?.email ?? undefined;
  const userType = user?.generalInformations?.userType?.type ?? undefined;

  useEffect(() => {
    UnleashFeatureStorage.getInstance().updateUserData({ userId, userEmail, userType });
  }, [userId, userEmail, userType]);

  return null;
};
