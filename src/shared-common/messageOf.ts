/** Anything can be thrown, also what is no error. */
export const messageOf = (failure: unknown) => (failure instanceof Error ? failure.message : String(failure));
