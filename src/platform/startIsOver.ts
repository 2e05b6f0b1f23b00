const quietPeriod = 2000;
let over: Promise<void> | undefined;

const wait = () =>
  new Promise<void>((resolve) => {
    setTimeout(() => requestIdleCallback(() => resolve(), { timeout: quietPeriod }), quietPeriod);
  });

/** Settles when the first screen has had its turn. Service kits load then, so that none holds it back. */
export const startIsOver = (): Promise<void> => {
  over ??= wait();
  return over;
};
