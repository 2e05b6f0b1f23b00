import { useEffect } from 'react';
import { isBreederOrFeaturedBreeder } from '@/services/user/isBreeder';
import { sendBreederProfileViewedAmplitudeEvent } from './breederProfileEvents';
import type { ProfileUser } from './ProfileUser';

export const useBreederProfileViewedTracking = (user?: ProfileUser, eventSource?: string) => {
  useEffect(() => {
    if (!user || !isBreederOrFeaturedBreeder(user)) return;
    sendBreederProfileViewedAmplitudeEvent({ breederId: user.id, eventSource });
  }, [user, eventSource]);
};
