const quietPeriod = 2000;

/** Settles when the first screen has had its turn. Service kits load then, so that none holds it back. */
export const startIsOver = new Promise<void>((resolve) => {
  setTimeout(() => requestIdleCallback(() => resolve(), { timeout: quietPeriod }), quietPeriod);
});
