/** Those of the fields that pass. */
export const pickFields = <TValues extends object>(
  fields: Partial<TValues>,
  passes: (name: string, value: unknown) => boolean,
) =>
  Object.fromEntries(
    Object.entries(fields).filter(([name, value]) => passes(name, value)),
  ) as Partial<TValues>; // some of them
