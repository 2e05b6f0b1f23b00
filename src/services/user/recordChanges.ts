let changes = 0;

/** Called whenever a change of the user's record has ended, well or not. */
export const noteRecordChange = () => {
  changes += 1;
};

/**
 * Called before the record is asked for. Gives a check of the answer: if a change has ended meanwhile, the answer may be
 * older than that.
 */
export const watchRecord = () => {
  const before = changes;
  return () => changes === before;
};
