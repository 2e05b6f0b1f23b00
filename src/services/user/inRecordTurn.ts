import { makeTurns } from '@/shared-common/makeTurns';
import { SessionEndedError } from '../session/sessionErrors';
import { watchSession } from '../session/watchSession';

let turns = { isCurrent: () => false, take: makeTurns() };

/**
 * For changes that rest on what the user's record holds: one after the other, each as long as its requests may take.
 * They end with their session: whoever signs in next waits for nobody, and hears nothing of it.
 */
export const inRecordTurn = <TResult>(change: () => Promise<TResult>) => {
  if (!turns.isCurrent()) turns = { isCurrent: watchSession(), take: makeTurns() };
  const { isCurrent, take } = turns;
  const endWithSession = () => {
    if (!isCurrent()) throw new SessionEndedError();
  };
  return take(async () => {
    endWithSession();
    return change().finally(endWithSession);
  });
};
