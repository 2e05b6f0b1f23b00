/** Gives what runs jobs one after the other, whatever becomes of the ones before. */
export const makeTurns = () => {
  let last: Promise<unknown> = Promise.resolve();
  return <TResult>(job: () => Promise<TResult>): Promise<TResult> => {
    const run = last.then(job);
    last = run.catch(() => {});
    return run;
  };
};
