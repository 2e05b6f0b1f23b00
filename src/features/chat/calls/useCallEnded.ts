import { callEndedSuccessfullyAmplitudeEvent } from './callEvents';
import { useCallFacts } from './useCallFacts';

export const getCallDurationInMilliseconds = (startedAt?: Date) =>
  startedAt ? Date.now() - startedAt.getTime() : 0;

/** What to do once this person has hung up. */
export const useCallEnded = () => {
  const { participants, startedAt, userId, isCaller, facts } = useCallFacts();
  return () => {
    if (participants < 2 || !userId) return;
    const callDuration = getCallDurationInMilliseconds(startedAt);
    callEndedSuccessfullyAmplitudeEvent({ ...facts, callDuration, isCaller });
  };
};
