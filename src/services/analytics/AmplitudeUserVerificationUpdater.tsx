import { useAmplitudeTrackUser } from './useAmplitudeTrackUser';

export const AmplitudeUserVerificationUpdater = () => {
  useAmplitudeTrackUser();
  return null;
};
