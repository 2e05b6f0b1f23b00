/** Turning the query into text is up to whoever opens the address. */
export type SearchUrl = { pathname: string; query: Readonly<Record<string, unknown>> };

/** The first page needs no mention. */
export const makeSearchUrlPage = (page?: number | null) => (page && page > 1 ? String(page) : undefined);

export const createSearchUrlQueryParams = (
  parts: Readonly<Record<string, unknown>>,
  leftOut: readonly string[],
): Readonly<Record<string, unknown>> =>
  Object.fromEntries(
    Object.entries(parts).filter(([name, value]) => !leftOut.includes(name) && (value ?? '') !== ''),
  );

/** One option has a place in the path, several stand in the query. */
export const findOnly = (options: unknown): unknown =>
  Array.isArray(options) ? (options.length === 1 ? options[0] : undefined) : options;
