export const definedEntry = ([, value]: [string, unknown]) => value !== undefined;

/** The record without its absent members. */
export const definedEntries = <T extends object>(record: T) =>
  Object.fromEntries(Object.entries(record).filter(definedEntry)) as Partial<T>;
