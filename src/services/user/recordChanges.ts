import { makeTurns } from '@/shared-common/makeTurns';
import { SessionEndedError } from '../session/sessionErrors';
import { watchSession } from '../session/watchSession';

let changes = 0;

/** Called whenever a change of the record has ended, well or not. */
export const noteRecordChange = () => {
  changes += 1;
};

/**
 * Called before the record is asked for. Gives a check of the answer: if a change has ended meanwhile, the answer may be
 * older than that.
 */
export const watchRecord = () => {
  const before = changes;
  return () => changes === before;
};

let turns = { isCurrent: () => false, take: makeTurns() };

/**
 * For changes that rest on what the record holds: one after the other, each as long as its requests may take. They end
 * with their session: whoever signs in next waits for nobody, and hears nothing of it.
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
