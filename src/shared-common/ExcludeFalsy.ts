type Falsy = false | 0 | '' | null | undefined;

/** For filtering lists, so that the result's type knows what has gone. */
export const ExcludeFalsy = <TEntry>(entry: TEntry | Falsy): entry is Exclude<TEntry, Falsy> =>
  Boolean(entry);
