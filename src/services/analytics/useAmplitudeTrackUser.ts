import { useContext, useEffect } from 'react';
import { UserStateContext } from '@/services/user/userContexts';
import { MyIdVerificationStatus } from '@/shared-common/schema.generated';
import { amplitude } from './amplitude';
import { useGetMyIdVerificationQuery, useGetUserPropertiesQuery } from './analytics.generated';
import { AmplitudeUserProperties } from './userProperties';

/** Keeps the user's verification and rank known to the analytics service. */
export const useAmplitudeTrackUser = () => {
  const { user } = useContext(UserStateContext);
  const userId = user?.id;
  const verification = useGetMyIdVerificationQuery({ skip: !userId });
  const properties = useGetUserPropertiesQuery({ skip: !userId });
  const status = verification.data?.getMyIdVerification?.status;
  const isTopBreeder = properties.data?.getMyInformation?.isTopBreeder === true;

  useEffect(() => {
    amplitude.setUserVerificationStatus(userId ? status === MyIdVerificationStatus.Verified : undefined);
    amplitude.trackUserProperty(AmplitudeUserProperties.IsTopBreeder, userId ? String(isTopBreeder) : '');
  }, [userId, status, isTopBreeder]);
};
