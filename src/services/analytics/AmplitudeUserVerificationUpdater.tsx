import { useStartIsOver } from '@/platform/useStartIsOver';
import { useAmplitudeTrackUser } from './useAmplitudeTrackUser';

const Tracking = () => {
  useAmplitudeTrackUser();
  return null;
};

/** Begins after the first screen, like the service that it tells. */
export const AmplitudeUserVerificationUpdater = () => useStartIsOver() && <Tracking />;
