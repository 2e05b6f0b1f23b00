import { makeTurns } from '@/shared-common/makeTurns';
import { SessionEndedError } from '../session/sessionErrors';
import { watchSession } from '../session/watchSession';

let changes = 0;

/** For each change of the record that has ended, well or not. */
export const noteRecordChange = () => {
  changes += 1;
};

/**
 * Call it before asking: it gives the check whether the answer still holds. One that a change has overtaken would take
 * that back.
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
