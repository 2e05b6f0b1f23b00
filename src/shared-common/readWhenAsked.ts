/** Turns functions into plain entries whose value is looked up at each reading. */
export const readWhenAsked = <Entries extends Record<string, () => unknown>>(entries: Entries) =>
  Object.defineProperties(
    {},
    Object.fromEntries(Object.entries(entries).map(([name, get]) => [name, { get, enumerable: true }])),
  ) as { readonly [Name in keyof Entries]: ReturnType<Entries[Name]> };
