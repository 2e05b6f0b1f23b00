/** A request that the end of its session cut off: nobody waits for it, so nobody needs to hear of it. */
export const isCutOff = (failure: unknown) =>
  failure instanceof Error && ['Invariant Violation', 'SessionEndedError'].includes(failure.name);
