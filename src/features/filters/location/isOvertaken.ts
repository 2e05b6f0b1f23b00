/** A request that a newer one, or leaving the screen, has put an end to. */
export const isOvertaken = (failure: unknown) => failure instanceof Error && failure.name === 'AbortError';
