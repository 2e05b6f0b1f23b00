import { pause } from './pause';

const quietPeriod = 2000;
/** A first screen that takes longer than this holds nothing back any more. */
const patience = 6000;

let tellFilled = () => {};
const filled = new Promise<void>((resolve) => {
  tellFilled = resolve;
});
let over: Promise<void> | undefined;

const wait = async () => {
  await Promise.race([filled, pause(patience)]);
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

/** Called by the first screen once it shows what people came for. */
export const firstScreenIsFilled = () => tellFilled();
