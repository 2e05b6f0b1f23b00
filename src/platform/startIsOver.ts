import { afterNextFrame } from './afterNextFrame';
import { pause } from './pause';

const quietPeriod = 2000;
/** A first screen that takes longer than this holds nothing back any more. */
const patience = 6000;

let tellFilled = () => {};
const filled = new Promise<void>((resolve) => {
  tellFilled = resolve;
});
let shown: Promise<void> | undefined;
let over: Promise<void> | undefined;

/** Settles when the first screen shows what people came for: what they can't see yet need not hold that back. */
export const firstScreenIsShown = (): Promise<void> => {
  shown ??= Promise.race([filled, pause(patience)]);
  return shown;
};

const wait = async () => {
  await firstScreenIsShown();
  await pause(quietPeriod);
  await new Promise<void>((resolve) => {
    requestIdleCallback(() => resolve(), { timeout: quietPeriod });
  });
};

/** Settles when the first screen has had its turn. Service kits load then, so that none holds it back. */
export const startIsOver = (): Promise<void> => {
  over ??= wait();
  return over;
};

/** Called by the first screen once it has drawn what people came for. */
export const firstScreenIsFilled = () => {
  afterNextFrame(tellFilled);
};
