import { useEffect } from 'react';
import { useUser } from '@/services/user/useUser';
import { UnleashFeatureStorage } from './UnleashFeatureStorage';

/** Keeps the flags those of the current user. */
export const FeatureFlagsUserContextUpdater = () => {
  const { user } = useUser();
  const userId = user?.id;
  const userEmail = user?.contactDetails?.email ?? undefined;
  const userType = user?.generalInformations?.userType?.type ?? undefined;

  useEffect(() => {
    UnleashFeatureStorage.getInstance().updateUserData({ userId, userEmail, userType });
  }, [userId, userEmail, userType]);

  return null;
};
