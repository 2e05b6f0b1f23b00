import { pause } from '../world/time';
import type { NextAnswer, World } from '../world/World';

/** What was planned for the next call of this operation, once its delay is over. */
export const takePlanned = async (world: World, operation: string): Promise<NextAnswer | undefined> => {
  const planned = world.next.findIndex((answer) => answer.operation === operation);
  const [next] = planned < 0 ? [] : world.next.splice(planned, 1);
  if (next?.delay) await pause(next.delay);
  return next;
};
